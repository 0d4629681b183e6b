/*
 * Checks the price block by the text it renders, and the pure rules in priceRules by their
 * results. Most price cases go through textOf, which renders ProductPrice and flattens the tree
 * into one string, so an expected value shows both which parts appear and in what order. Colours,
 * sizes and accessibility labels are not covered by it.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';

import {LightTheme} from '@/testing/LightTheme';

import {buttonLabelReducer, hasVendorProductsItem, isResealedFilterApplied} from './priceRules';
import {ProductPrice, type ProductPriceProps} from './ProductPrice';

/** Everything that the block says, as one text. */
const textOf = (price: ProductPriceProps) => {
  render(
    <LightTheme>
      <ProductPrice {...price} />
    </LightTheme>,
  );
  const texts: string[] = [];
  // Walks the rendered tree depth first, which keeps the texts in drawing order. Null, as in the
  // children of an empty element, matches no branch and adds nothing.
  const collect = (node: unknown) => {
    if (typeof node === 'string') {
      texts.push(node);
    } else if (Array.isArray(node)) {
      node.forEach(collect);
    } else if (node && typeof node === 'object' && 'children' in node) {
      collect(node.children);
    }
  };
  collect(screen.toJSON());
  // Drops characters of Unicode's private use area, where icon fonts usually keep their glyphs.
  // The parts are joined without a separator, so "1.000,00", "-10%" and "899,99" run together in
  // the expected texts.
  return texts.join('').replace(/[\uE000-\uF8FF]/g, '');
};

// Each row holds a name, the props and the expected text. Leaving out discountType gives the
// default "percentage", whereas null turns the old price off. "Half a leu less" is a difference of
// 50 bani, under the 100 that hasOldPrice asks for.
test.each<[string, ProductPriceProps, string]>([
  ['an old price with its badge', {sellingPrice: 899.99, basePrice: 1000}, '1.000,00-10%899,99lei'],
  [
    'a fixed discount',
    {sellingPrice: 899.99, basePrice: 1000, discountType: 'fixed'},
    '1.000,00-100 lei899,99lei',
  ],
  ['no kind of discount', {sellingPrice: 899.99, basePrice: 1000, discountType: null}, '899,99lei'],
  // 100.1 - 99.1 is less than 1 for a computer.
  ['a leu less, to the ban', {sellingPrice: 99.1, basePrice: 100.1}, '100,10-1%99,10lei'],
  ['half a leu less', {sellingPrice: 1000, basePrice: 1000.5}, '1.000,00lei'],
  [
    'a discount of no whole percent',
    {sellingPrice: '9950.00', basePrice: '10000.00'},
    '10.000,009.950,00lei',
  ],
  ['no price at all', {basePrice: 50}, ''],
  ['a gift', {sellingPrice: 0, basePrice: 50}, '50,000,00lei'],
  ['a recommended price', {sellingPrice: 1000, msrpPrice: 1200}, 'PRP: 1.200,00 lei1.000,00lei'],
  [
    'a hidden old price, which still outdoes the recommended one',
    {sellingPrice: 1000, msrpPrice: 1200, basePrice: 1100, hideDiscount: true},
    '1.000,00lei',
  ],
  [
    'a resealed offer',
    {sellingPrice: 700, price: 1000, basePrice: 900, resealed: true, withDifferenceResealed: true},
    'Nou: 1.000,00Diferenta: 300,00700,00lei',
  ],
  [
    'a resealed offer alone',
    {sellingPrice: 700, price: 1000, resealed: true, withResealedNewPrice: false},
    '700,00lei',
  ],
  [
    'a price by the square metre',
    {sellingPrice: 49.9, pricePerPackage: true, packageUnit: 'm2', packagePrice: 112.28, pricePerUnit: 'x'},
    '49,90lei/m2112.28 lei/buc',
  ],
  ['instalments', {sellingPrice: 500, installmentsPrice: 45.5}, '500,00leiDe la 45.5 lei/luna'],
  ['no instalments', {sellingPrice: 500, installmentsPrice: 0, fromPDP: true}, '500,00lei'],
])('shows %s', (_, price, expected) => expect(textOf(price)).toBe(expected));

test('instalments lead to their details while the product can be bought', () => {
  const onPress = jest.fn();
  // The link needs fromPDP, which selects the box, and also a provider: without one, ProductPrice
  // passes no handler on.
  const price: ProductPriceProps = {
    sellingPrice: 500,
    installmentsPrice: 45,
    installmentsProvider: 'fintara',
    onPressInstallmentsProvider: onPress,
    fromPDP: true,
  };
  expect(textOf(price)).toBe('500,00leiIn rate de la 45 de lei pe luna.Detalii');
  // The press lands on the text and is handled by the touchable around it.
  fireEvent.press(screen.getByText('Detalii'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // This renders a second time, and screen then refers to the new tree.
  expect(textOf({...price, disabled: true})).not.toContain('Detalii');
});

test('the text of the cart button names what a press does', () => {
  // Returns the key itself, so the expected list shows which translation was asked for.
  const translate = (key: string) => key;
  const label = (isPreorder: boolean, resealed: boolean, isPrepay = false, hasVariations = false) =>
    buttonLabelReducer(isPreorder, true, 1, resealed, translate, isPrepay, hasVariations);
  // From row to row the flag that decided the label is dropped, which proves the order of
  // precedence: prepay, open-box, variations, preorder, then the plain cart text.
  expect([
    label(true, true, true, true),
    label(true, true, false, true),
    label(true, false, false, true),
    label(true, false),
    label(false, false),
  ]).toEqual(['Configureaza', 'Vezi resigilate', 'Selecteaza varianta', 'misc:preorder', 'misc:addToCart']);
});

test('recognises products of marketplace sellers only, and the filter for open-box products', () => {
  // One own product among the sellers is enough for false, and so is an empty or missing list.
  expect([[5, 1], [5], [], undefined].map(hasVendorProductsItem)).toEqual([false, true, false, false]);
  expect([{data: 'filter=resigilate:1'}, {data: ''}, {}].map(isResealedFilterApplied)).toEqual([
    true,
    false,
    false,
  ]);
});
