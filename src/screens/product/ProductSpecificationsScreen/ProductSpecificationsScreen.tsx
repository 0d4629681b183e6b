import {ScrollView} from 'react-native';
import {useSelector} from 'react-redux';

import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {VMSpecifications} from '@/components/VMSpecifications/VMSpecifications';
import {t} from '@/i18n';
import {useRouteParams} from '@/navigation/routeParams';
import {getProductInfoStateBySku} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {addDomainLink} from '@/utils/html';

/** A product's specifications. For top-ups they are an HTML text. */
export function ProductSpecificationsScreen() {
  const {productSKU = '', isPrepay = false} = useRouteParams<'ProductSpecificationsScreen'>() ?? {};
  const product = useSelector(getProductInfoStateBySku(productSKU))?.product;
  const bottom = useTabBarInset();
  const groups = product?.info?.groups ?? [];
  return (
    <Screen title={t('product:tabName:specs')} headerProps={{showSearchIcon: false}} testID="Specifications">
      {isPrepay ? (
        <ScrollView
          tabIndex={0}
          contentContainerStyle={{padding: DEFAULT_SIZE, paddingBottom: bottom + DEFAULT_SIZE}}
        >
          <HtmlContent html={addDomainLink(product?.description)} />
        </ScrollView>
      ) : (
        groups.length > 0 && <VMSpecifications infoGroups={groups} />
      )}
    </Screen>
  );
}
