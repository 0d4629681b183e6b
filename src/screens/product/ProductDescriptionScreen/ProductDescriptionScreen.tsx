/*
 * Takes the product from the store by its SKU, requests its web page and cuts the description out
 * of it. The cut-out goes into a document of its own with the theme's colors, which a web view
 * shows. If the page has no description element, the product's stored description is used, and
 * failing that an empty text.
 */
import {useSelector} from 'react-redux';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {LoadingIndicator} from '@/components/LoadingIndicator/LoadingIndicator';
import {Screen} from '@/components/Screen/Screen';
import {WebPage} from '@/components/WebPage/WebPage';
import {useRequest} from '@/features/requests/useRequest';
import {requestShopPage} from '@/gateway/shopPage';
import {t} from '@/i18n';
import {useRouteParams} from '@/navigation/routeParams';
import {getProductInfoStateBySku} from '@/state/selectors';
import {useTheme} from '@/theme/useTheme';
import {getPageURL} from '@/utils/webAddresses';

import {descriptionDocument} from './descriptionDocument';
import {descriptionOf} from './descriptionOf';

/** The description from the product's page in the web shop, with its pictures and videos. */
export function ProductDescriptionScreen() {
  const {roles} = useTheme();
  const {productSKU = ''} = useRouteParams<'ProductDetailsScreen'>() ?? {};
  const product = useSelector(getProductInfoStateBySku(productSKU))?.product;
  // Both parts are encoded, so a slash or blank in them can't alter the path: 'a b' and '1/2' give
  // '/a%20b/cpd/1%2F2'. Until the product is in the store the first part is empty, and isEnabled
  // holds the request back. The path is also part of the request's key, so each product has its
  // own entry.
  const path = `/${encodeURIComponent(product?.url_key ?? '')}/cpd/${encodeURIComponent(productSKU)}`;
  const {
    data: page,
    hasFailed,
    reload,
  } = useRequest(['shop page', path], () => requestShopPage(path), {
    isPublic: true,
    isEnabled: product !== undefined,
  });

  // Failure is checked first, so that a failed request offers a retry instead of an endless
  // loading indicator.
  return (
    <Screen
      title={t('product:tabName:desc')}
      headerProps={{showSearchIcon: false}}
      background="surface"
      testID="Description"
    >
      {hasFailed ? (
        <LoadFailure onRetry={() => void reload()} />
      ) : page === undefined ? (
        <LoadingIndicator />
      ) : (
        <WebPage
          source={{
            baseUrl: getPageURL(path),
            html: descriptionDocument(descriptionOf(page) ?? product?.description ?? '', {
              text: roles.text,
              background: roles.surface,
              link: roles.link,
            }),
          }}
        />
      )}
    </Screen>
  );
}
