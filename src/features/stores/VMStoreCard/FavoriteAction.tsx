/*
 * Shows a button at the bottom of a store card that asks for confirmation before it changes the
 * favourite. A press only opens the message; the change is sent from the message's own action,
 * through useFavoriteChange. While that change runs, the button is disabled and faded.
 */
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {Touchable} from '@/components/Touchable/Touchable';
import type {Store} from '@/models/stores';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {useFavoriteChange} from '../favoriteStore/useFavoriteChange';

/**
 * Used both as the visible text and as the accessibility label, so the two can't drift apart.
 */
const ACTION = 'Seteaza ca magazin favorit';

/** Makes the store the favourite, after a confirmation. */
export function FavoriteAction({store}: {store: Store}) {
  const {colors, roles} = useTheme();
  const {send, isBusy} = useFavoriteChange();
  const addMessage = useAddMessage();

  // Nothing is sent here: send runs only in the callback handed to the message. Its promise is
  // dropped with void, as the outcome reaches the screen through isBusy and the shared favourite.
  const setStoreAsFavorite = () =>
    addMessage(
      `Esti sigur ca vrei sa setezi ${store.name} ca magazin favorit`,
      'info',
      'Seteaza',
      () => void send(store),
    );

  return (
    <View style={[styles.frame, {borderTopColor: roles.divider}]}>
      <Touchable
        label={ACTION}
        disabled={isBusy}
        aria-busy={isBusy}
        testID="Stores/SetFavorite"
        style={[styles.action, isBusy && styles.saving]}
        onPress={setStoreAsFavorite}
      >
        <Icons.LocationHeart width={16} height={16} fill={colors.primaryColor} />
        <Text variant="body" tone="primary">
          {ACTION}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {borderTopWidth: 1},
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingTop: SMALL_SIZE,
    minHeight: 34,
  },
  saving: {opacity: 0.5},
});
