/*
 * Hands the product screens to drawFromOddAnswers. Some get only a SKU or key, while benefits,
 * promo packs and vendor offers get data fetched beforehand, because their params carry the
 * content itself. Description and specifications share partOfPage, which adds a dispatched product
 * request.
 */
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {CatalogProduct} from '@/models/product';
import {ScreenRoutes} from '@/navigation/routes';
import {productScreens} from '@/screens/product/productScreens';
import {getProductInfoStart} from '@/state/product/actions';
import {store} from '@/state/store';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

const requestProduct = async (sku: string): Promise<CatalogProduct> =>
  (await orvikAxiosInstance.get(pathOf`catalog/product/${sku}`)).data.product;

const partOfPage = {
  params: {productSKU: 'MSR1001', name: 'Masina de spalat'},
  // The SKU must match the one in params, or the store would be asked for another product than the
  // screen shows.
  askForMore: () => store.dispatch(getProductInfoStart('MSR1001')),
};

drawFromOddAnswers(productScreens, {
  [ScreenRoutes.Product]: {params: {productSKU: 'MSR1001'}},
  [ScreenRoutes.ProductDescription]: partOfPage,
  [ScreenRoutes.ProductSpecifications]: partOfPage,
  [ScreenRoutes.ProductBenefits]: {
    params: async () => {
      const [benefit] = (await requestProduct('MSR1001')).label_actions_serialized ?? [];
      // The label's title becomes the item's description, and its content keeps its name.
      return {benefitItem: {description: benefit.title, content: benefit.content}};
    },
  },
  [ScreenRoutes.PromoPacksScreen]: {
    params: async () => ({bundlesData: (await orvikAxiosInstance.get('v1/bundles/MSR1001')).data.data}),
  },
  [ScreenRoutes.VendorsProductsScreen]: {
    // The offers are taken from the same product whose SKU is passed along.
    params: async () => ({sku: 'MSR1001', offers: (await requestProduct('MSR1001')).offers}),
  },
  [ScreenRoutes.VendorPage]: {params: {url_key: 'velmar'}},
});
