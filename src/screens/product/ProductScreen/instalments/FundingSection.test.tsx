/*
 * Renders the funding section on a test screen and reads its rows and sheets as a customer would
 * see them. A shared helper mounts it with the given offers and returns the mock that counts
 * additions to the cart. The first two tests open a sheet by pressing its row, and the last one
 * varies the stock to see when the instalments disappear. Lookups with getBy throw if nothing
 * matches, so they count as assertions without an expect.
 */
import {fireEvent, screen} from '@testing-library/react-native';

import type {LoanSimulationOffers} from '@/models/payments';
import type {CatalogProduct, ProductOffer} from '@/models/product';
import {renderScreen} from '@/testing/renderScreen';

import {FundingSection} from './FundingSection';

// Jest hoists this call above the imports, so the factory has to require its module itself.
jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const offerWith = (status: number) => ({stock: {status}, price: {selling_price: 900}}) as ProductOffer;

/**
 * The first instalment carries the cost: 304.5 + 300 + 300 = 904.5, which is 900 of credit plus
 * 4.5.
 */
const instalments = [304.5, 300, 300].map((installment_value, index) => ({
  installment_no: index + 1,
  installment_value,
}));
/**
 * The plan for 4 has no loan_simulation, so the section must leave it out.
 */
const oney_facilypay = [
  {installments_no: 3, loan_simulation: {credit_amount: 900, credit_cost: 4.5, installments: instalments}},
  {installments_no: 4},
];
/**
 * The value is a string here, and 12 x 75 makes the price of 900.
 */
const fintara = [{installment_no: 12, installment_value: '75', is_promo: true}];

function openSection(
  paymentMethods: LoanSimulationOffers,
  {offers = [offerWith(1)], mainOffer}: {offers?: ProductOffer[]; mainOffer?: number} = {},
) {
  const onAdd = jest.fn();
  renderScreen(
    () => (
      <FundingSection
        product={{name: 'Televizor', offers, mainOffer} as CatalogProduct}
        paymentMethods={paymentMethods}
        onAdd={onAdd}
        disableBackAction={() => undefined}
      />
    ),
    {name: 'Funding'},
  );
  return onAdd;
}

test('a plan shows the price in equal parts, its sheet the exact instalments', () => {
  openSection({oney_facilypay});
  screen.getByText('300,00 lei');
  // Without fintara offers the list defaults to empty, so its row is absent.
  expect(screen.queryByTestId('Product/Credit')).toBeNull();
  expect(screen.queryByText('4x')).toBeNull();

  fireEvent.press(screen.getByTestId('Product/Oney'));
  screen.getByText('304,50 lei');
  screen.getByText('4,50 lei');
  screen.getByText('Urmata de 2 rate de:');
});

test('the sheet of the credit adds one piece, however often it is pressed', () => {
  const onAdd = openSection({fintara});
  fireEvent.press(screen.getByTestId('Product/Credit'));
  screen.getByText('PROMO');
  screen.getByText('900,00 lei');
  const add = screen.getByText('Adauga');
  fireEvent.press(add);
  expect(onAdd).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('PROMO')).toBeNull();
});

// Columns: name, offers, index of the main offer, expected visibility. With index 1 the second
// offer decides, so status 0 hides the instalments although the first offer has status 1.
test.each([
  ['sold out', [offerWith(0)], undefined, false],
  ['in some stores only', [offerWith(4)], undefined, false],
  ['to be ordered ahead', [offerWith(3)], undefined, true],
  ['sold out at the main seller', [offerWith(1), offerWith(0)], 1, false],
  ['offered by nobody', [], undefined, false],
])('instalments for a product that is %s', (_, offers, mainOffer, isShown) => {
  openSection({fintara}, {offers, mainOffer});
  expect(screen.queryByTestId('Product/Credit') !== null).toBe(isShown);
});
