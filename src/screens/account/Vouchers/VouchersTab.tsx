import {FlatList, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CardFrame} from '@/components/Card/CardFrame';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {t} from '@/i18n';
import type {CartVoucher} from '@/models/cart';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {GiftCardForm} from './GiftCardForm';
import type {useVouchers} from './useVouchers';
import {VoucherCard} from './VoucherCard';

interface VouchersTabProps extends Omit<ReturnType<typeof useVouchers>, 'vouchers'> {
  vouchers: CartVoucher[];
  /** A gift card can be put into the account here. */
  takesGiftCards?: boolean;
}

export function VouchersTab(props: VouchersTabProps) {
  const {vouchers, isLoading, hasFailed, reload, takesGiftCards = false, addGiftCard} = props;
  const {bottom} = useSafeAreaInsets();
  return (
    <FlatList
      data={isLoading ? [] : vouchers}
      keyExtractor={({code}, position) => `${code}_${position}`}
      renderItem={({item}) => <VoucherCard voucher={item} />}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.list, {paddingBottom: bottom + MEDIUM_SIZE}]}
      ListHeaderComponent={
        <View style={styles.head}>
          {takesGiftCards && <GiftCardForm addGiftCard={addGiftCard} isLoading={isLoading} />}
          <CardFrame style={styles.offer}>
            <Text variant="label" style={styles.offerText}>
              {t('myAccount:vouchers:buyGiftCard')}
            </Text>
            <VMButton
              width={130}
              look="outlined"
              size="medium"
              accessabilityLabel="Vouchers/BuyGiftCard"
              onPress={() => navigateTo(ScreenRoutes.BuyGiftCardScreen)}
            >
              {t('myAccount:vouchers:seeOptions')}
            </VMButton>
          </CardFrame>
        </View>
      }
      ListEmptyComponent={
        isLoading ? (
          <View style={styles.loader}>
            <LottieAnimation />
          </View>
        ) : hasFailed ? (
          <LoadFailure onRetry={reload} />
        ) : (
          <VMEmptyListView title={t('myAccount:vouchers:emptyVoucherList')} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  list: {gap: DEFAULT_SIZE},
  head: {gap: DEFAULT_SIZE},
  offer: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  offerText: {flex: 1},
  loader: {height: 120, alignItems: 'center', justifyContent: 'center'},
});
