import {ScrollView} from 'react-native';

import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {PackCard} from '@/features/packs/PackCard';
import {useRouteParams} from '@/navigation/routeParams';
import {DEFAULT_SIZE} from '@/theme/scaling';

/** All packs that a product is sold in. */
export function PromoPacksScreen() {
  const {bundlesData, sellerInfo} = useRouteParams<'PromoPacksScreen'>() ?? {};
  const bottom = useTabBarInset();
  return (
    <Screen title="Cumpara impreuna" headerProps={{showSearchIcon: false}} testID="PromoPacks">
      <ScrollView
        contentContainerStyle={{
          gap: DEFAULT_SIZE,
          paddingTop: DEFAULT_SIZE,
          paddingBottom: bottom + DEFAULT_SIZE,
        }}
      >
        {bundlesData?.bundles.map((pack, position) => (
          <PackCard key={position} product={bundlesData.product} pack={pack} sellerInfo={sellerInfo} />
        ))}
      </ScrollView>
    </Screen>
  );
}
