import type {ReactElement, ReactNode} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';

import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {isSameAddress} from '@/utils/cart';

import {AddressCard} from '../AddressCard';

export interface AddressPickerProps {
  addresses: readonly CustomerAddress[];
  picked: CustomerAddress | null | undefined;
  onPick: (address: CustomerAddress) => void;
  onCancel: () => void;
  onConfirm: (address: CustomerAddress) => void;
  /** Between the title and the addresses; it doesn't scroll. */
  tabs?: ReactNode;
  /** Scrolls with the addresses. */
  header?: ReactElement;
  /** Replaces the usual texts of a card. */
  renderTexts?: (address: CustomerAddress) => ReactNode;
}

/** An address that was typed in the checkout has no id, though it may have been saved since. */
const isPicked = (address: CustomerAddress, picked: CustomerAddress | null | undefined) =>
  picked?.id ? address.id === picked.id : Boolean(picked) && isSameAddress(address, picked);

/** Saved addresses in a sheet, of which one is picked and confirmed. */
export const AddressPicker = ({
  addresses,
  picked,
  onPick,
  onCancel,
  onConfirm,
  tabs,
  header,
  renderTexts,
}: AddressPickerProps) => (
  <View style={styles.content}>
    <Text variant="title" accessibilityRole="header" style={styles.title}>
      {t('basket:checkout:yourAddresses')}
    </Text>
    {tabs}
    <FlatList
      data={addresses}
      extraData={picked}
      keyExtractor={({id}, index) => String(id ?? index)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      ListHeaderComponent={header}
      renderItem={({item: address}) => (
        <AddressCard
          address={address}
          isChecked={isPicked(address, picked)}
          onCheckBoxPress={() => onPick(address)}
          containerStyle={styles.card}
        >
          {renderTexts?.(address)}
        </AddressCard>
      )}
    />
    <VMBottomActionArea
      isFlat
      secondaryButton={t('misc:cancel')}
      onPressSecondaryButton={onCancel}
      primaryButton={t('misc:continue')}
      isPrimaryButtonDisabled={!picked}
      // The listed record and not the picked one, which may have been corrected in the account since.
      onPressPrimaryButton={() =>
        picked && onConfirm(addresses.find(address => isPicked(address, picked)) ?? picked)
      }
    />
  </View>
);

const styles = StyleSheet.create({
  content: {flex: 1},
  title: {marginHorizontal: MEDIUM_SIZE, marginBottom: DEFAULT_SIZE},
  list: {paddingHorizontal: MEDIUM_SIZE, paddingTop: 2, paddingBottom: MEDIUM_SIZE},
  card: {marginBottom: SMALL_SIZE},
});
