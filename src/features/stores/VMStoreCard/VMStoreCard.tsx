/*
 * Draws a store's card: stock, name, address, schedule, distance, map link and optional actions.
 * The same content goes into one of two frames, a touchable one if the caller passes selectStore
 * and a plain view if not. Selection belongs to the parent, which gets the store through
 * selectStore and returns isSelected. The favourite comes from the general state, so a card
 * updates its mark and its favourite button when that state changes. The card itself holds only
 * whether the map sheet is mounted.
 */
import {type ReactNode, useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {Subject} from '@/components/Touchable/Subject';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {t} from '@/i18n';
import {touchArea} from '@/platform/touchArea';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {activeOpacity, DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import type {PickedStore} from '../SelectStore/storeRegions';
import {StoreAvailability} from '../StoreAvailability';
import {storePosition} from '../storePosition';
import {VMStoreSchedule} from '../VMStoreSchedule';
import {FavoriteAction} from './FavoriteAction';
import {NavigateToStore} from './NavigateToStore';

interface VMStoreCardProps {
  /** If it has a `qty`, the card shows the product's stock. */
  store: PickedStore;
  /** Distance from the shopper. */
  km?: number;
  /** Without it the store can't be selected. */
  selectStore?: (store: PickedStore) => void;
  /**
   * Has a visible effect only together with `selectStore`: without it there is neither a checkbox
   * nor a green border.
   */
  isSelected?: boolean;
  /** Offers to make the store the favourite. */
  withFavoriteButton?: boolean;
  /** Marks the favourite store. */
  withFavoriteStoreStyle?: boolean;
  /** Buttons, at the bottom. */
  children?: ReactNode;
}

export function VMStoreCard({
  store,
  km,
  selectStore,
  isSelected = false,
  withFavoriteButton = false,
  withFavoriteStoreStyle = false,
  children,
}: VMStoreCardProps) {
  const {colors, roles} = useTheme();
  const {favoriteStore} = useGeneralState();
  // NavigateToStore opens when it mounts, so true both mounts and opens it. Its onClose must set
  // this back to false, or the next press on the link would change nothing and the sheet would
  // stay closed.
  const [isMapOpen, setIsMapOpen] = useState(false);
  // With no favourite the left side is undefined, which equals no store's id.
  const isFavorite = favoriteStore?.storeId === store.id;
  // Kept apart from isFavorite: the mark needs the caller's consent, while the favourite button
  // disappears for the favourite store even if the card isn't marked.
  const isMarked = withFavoriteStoreStyle && isFavorite;
  // Undefined when the store can't be selected; the checkbox, the border colour and the choice of
  // frame all depend on this one value.
  const select = selectStore && (() => selectStore(store));

  // Shared by both frames, so they look the same and have the same test id. The border is there in
  // both states and only changes colour, so selecting a card doesn't shift its content.
  const frame = {
    testID: `Stores/${store.name}`,
    style: [
      styles.card,
      sharedStyles.cardShadow,
      {backgroundColor: roles.surface, borderColor: isSelected && select ? colors.green : roles.surface},
    ],
  };
  const content = (
    <Subject value={store.name}>
      <StoreAvailability storeQuantity={store.qty} />
      <View style={styles.header}>
        {select && (
          <VMCheckbox
            isRound
            checked={isSelected}
            color={isSelected ? colors.green : colors.checkboxUnchecked}
            testID="Stores/Select"
            accessibilityLabel={store.name}
            onPress={select}
          />
        )}
        {isMarked && <Icons.LocationHeart width={16} height={16} fill={colors.primaryColor} />}
        <Text
          variant="label"
          tone={isMarked ? 'primary' : 'normal'}
          accessibilityLabel={isMarked ? `${store.name}, magazin favorit` : store.name}
          style={styles.name}
        >
          {store.name.toUpperCase()}
        </Text>
      </View>
      <Text variant="body">{store.address}</Text>
      <VMStoreSchedule store={store} />
      <View style={styles.footer}>
        <Text variant="body" tone="muted">
          {km ? `${km} km` : ''}
        </Text>
        {storePosition(store) && (
          <Touchable
            label={t('basket:chooseStore:seeMap')}
            testID="Stores/SeeMap"
            {...touchArea(sharedStyles.hitSlop)}
            onPress={() => setIsMapOpen(true)}
          >
            <Text variant="label" tone="primary">
              {t('basket:chooseStore:seeMap')}
            </Text>
          </Touchable>
        )}
      </View>
      {withFavoriteButton && !isFavorite && <FavoriteAction store={store} />}
      {children}
      {isMapOpen && <NavigateToStore store={store} onClose={() => setIsMapOpen(false)} />}
    </Subject>
  );
  // Pressing anywhere on the card does the same as pressing the checkbox, since both call select.
  return select ? (
    // Only the checkbox is an accessible button, so that screen readers also find the links inside the card.
    <TouchableOpacity
      {...frame}
      accessible={false}
      focusable={false}
      activeOpacity={activeOpacity}
      onPress={select}
    >
      {content}
    </TouchableOpacity>
  ) : (
    <View {...frame}>{content}</View>
  );
}

const styles = StyleSheet.create({
  card: {gap: 6, padding: DEFAULT_SIZE, borderWidth: 1, ...leafCorners},
  header: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  name: {flexShrink: 1, fontFamily: fonts.boldFont},
  footer: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
});
