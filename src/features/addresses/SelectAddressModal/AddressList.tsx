import {FlatList, StyleSheet, View} from 'react-native';

import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {TabPill} from '@/components/VMTabView/TabPill';
import {CustomerTypeEnum} from '@/constants/enums';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {isSameAddress} from '@/utils/cart';

import {AddressCard} from '../AddressCard';
import {AddAddressCard} from './AddAddressCard';
import {type AddressUse, offeredAddresses} from './offeredAddresses';

interface AddressListProps {
  addresses: readonly CustomerAddress[];
  use: AddressUse;
  billedType: CustomerTypeEnum;
  onSelectType: (type: CustomerTypeEnum) => void;
  hasCompanies: boolean;
  picked: CustomerAddress | null | undefined;
  onPick: (address: CustomerAddress) => void;
  onCancel: () => void;
  onConfirm: (address: CustomerAddress) => void;
}

/** An address that was typed in the checkout has no id, though it may have been saved since. */
const isPicked = (address: CustomerAddress, picked: CustomerAddress | null | undefined) =>
  picked?.id ? address.id === picked.id : Boolean(picked) && isSameAddress(address, picked);

export function AddressList({
  addresses,
  use,
  billedType,
  onSelectType,
  hasCompanies,
  picked,
  onPick,
  onCancel,
  onConfirm,
}: AddressListProps) {
  const offered = offeredAddresses(addresses, use, billedType);
  const tabs = [
    {type: CustomerTypeEnum.individual, label: t('basket:checkout:billing:individuals')},
    ...(hasCompanies
      ? [{type: CustomerTypeEnum.legalEntity, label: t('basket:checkout:billing:legalEntities')}]
      : []),
  ];

  return (
    <View style={styles.content}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {t('basket:checkout:yourAddresses')}
      </Text>
      {use.fromBilling && !use.fromAbroad && (
        <View accessibilityRole="tablist" style={styles.tabs}>
          {tabs.map(({type, label}) => (
            <TabPill
              key={type}
              label={label}
              selected={type === billedType}
              onPress={() => onSelectType(type)}
              containerStyle={styles.tab}
            />
          ))}
        </View>
      )}
      <FlatList
        data={offered}
        extraData={picked}
        keyExtractor={({id}, index) => String(id ?? index)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <>
            {offered.length === 0 && (
              <Text variant="body" style={styles.nothing}>
                {t('basket:checkout:noAddress')}
              </Text>
            )}
            {use.fromMyService && <AddAddressCard onPress={onCancel} />}
          </>
        }
        renderItem={({item: address}) => (
          <AddressCard
            address={address}
            isChecked={isPicked(address, picked)}
            onCheckBoxPress={() => onPick(address)}
            containerStyle={styles.card}
          />
        )}
      />
      <VMBottomActionArea
        isFlat
        secondaryButton={t('misc:cancel')}
        onPressSecondaryButton={onCancel}
        primaryButton={t('misc:continue')}
        isPrimaryButtonDisabled={!picked}
        onPressPrimaryButton={() => picked && onConfirm(picked)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1},
  title: {marginHorizontal: MEDIUM_SIZE, marginBottom: DEFAULT_SIZE},
  tabs: {flexDirection: 'row', gap: SMALL_SIZE, marginHorizontal: MEDIUM_SIZE, marginBottom: DEFAULT_SIZE},
  tab: {flex: 1},
  list: {paddingHorizontal: MEDIUM_SIZE, paddingTop: 2, paddingBottom: MEDIUM_SIZE},
  nothing: {marginBottom: DEFAULT_SIZE},
  card: {marginBottom: SMALL_SIZE},
});
