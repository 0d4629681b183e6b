import {act, fireEvent, screen} from '@testing-library/react-native';

import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import {VendorService} from '@/gateway/services/VendorService';
import {navigationRef} from '@/navigation/navigate';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {VendorPage} from './VendorPage';

const seller = {id: 25, name: 'Casa & Gradina', url_key: 'casa&gradina'};
const category = (id: number, name: string, product_count: number, subcategories: object[] = []) => ({
  id,
  name,
  url_key: `c${id}`,
  product_count,
  subcategories,
});
const Other = () => null;

async function openPage(script: Record<string, unknown>) {
  const gateway = scriptGateway(script);
  publishServices({vendorsService: new VendorService()} as ServiceRegistry);
  renderScreen(VendorPage, {
    params: {url_key: seller.url_key},
    otherScreens: {ProductsScreen: Other, VendorReviews: Other},
  });
  await act(untilIdle);
  return gateway;
}

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await act(untilIdle);
};

const SELLER = 'GET cms/sellers/?filter=url_key:casa%26gradina';

afterEach(() => jest.restoreAllMocks());

test("a category leads to the seller's products in it, or unfolds first", async () => {
  await openPage({
    [SELLER]: {sellers: [seller]},
    'GET catalog/sellers/25/categories': {
      categories: [
        category(1, 'Casa', 1, [
          category(2, 'Lampi', 0),
          category(3, 'Mobila', 1, [category(4, 'Scaune', 1)]),
        ]),
      ],
    },
    'GET review/seller_summaries?sellerId=25': {items: [{reviews: {total: 30, value: 7}}]},
  });
  screen.getByText('Produse vandute de Casa & Gradina');
  screen.getByText('1 produs');
  screen.getByText('7');

  await press('Mobila (1)');
  await press('Scaune (1)');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ProductsScreen',
    params: {categoryKey: 'c4', catalogName: 'Scaune', sellerId: 25, popToTopOnBack: false},
  });
});

test('the shop itself has no reviews; what fails to load can be asked for again', async () => {
  const gateway = await openPage({[SELLER]: {sellers: [{...seller, id: 3}]}});
  expect(screen.queryByText('Recenzii')).toBeNull();
  gateway.answer('GET catalog/sellers/3/categories', {categories: []});
  await press('Reincearca');
  screen.getByText('0 de produse');
});
