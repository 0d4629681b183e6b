import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {Touchable} from '@/components/Touchable/Touchable';
import {showFailure} from '@/features/requests/showFailure';
import type {Store} from '@/models/stores';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {useFavoriteStore} from '../favoriteStore/useFavoriteStore';

const ACTION = 'Seteaza ca magazin favorit';

/** Makes the store the favourite, after a confirmation. */
export function FavoriteAction({store}: {store: Store}) {
  const {colors, roles} = useTheme();
  const {saveFavoriteStore} = useFavoriteStore();
  const [isSaving, setIsSaving] = useState(false);
  const addMessage = useAddMessage();

  const save = async () => {
    setIsSaving(true);
    await saveFavoriteStore(store).catch(error => showFailure(error));
    setIsSaving(false);
  };
  const setStoreAsFavorite = () =>
    addMessage(
      `Esti sigur ca vrei sa setezi ${store.name} ca magazin favorit`,
      'info',
      'Seteaza',
      () => void save(),
    );

  return (
    <View style={[styles.frame, {borderTopColor: roles.divider}]}>
      <Touchable
        label={ACTION}
        disabled={isSaving}
        aria-busy={isSaving}
        testID="Stores/SetFavorite"
        style={[styles.action, isSaving && styles.saving]}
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
