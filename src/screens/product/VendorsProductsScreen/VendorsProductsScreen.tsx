import {ScrollView} from 'react-native';

import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {VendorList} from '@/features/sellers/VendorList';
import {t} from '@/i18n';
import {useRouteParams} from '@/navigation/routeParams';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

/** All other sellers of a product. */
export function VendorsProductsScreen() {
  const {sku, offers, ...product} = useRouteParams<'VendorsProductsScreen'>() ?? {};
  const bottom = useTabBarInset();
  return (
    <Screen title={t('product:otherOffers')} headerProps={{showSearchIcon: false}} testID="OtherOffers">
      <ScrollView contentContainerStyle={{paddingTop: MEDIUM_SIZE, paddingBottom: bottom + DEFAULT_SIZE}}>
        {sku && offers && <VendorList sku={sku} offers={offers} {...product} />}
      </ScrollView>
    </Screen>
  );
}
