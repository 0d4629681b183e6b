/*
 * Checks which action the header's back button chooses, when the navigation buttons appear, and
 * how `headerProduct` turns catalogue data into price details. The first tests render the whole
 * header, while the table calls the function directly.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';

import type {CatalogProduct, ProductOffer} from '@/models/product';
import {LightTheme} from '@/testing/LightTheme';

import {headerProduct} from './headerProduct';
import {VMHeader, type VMHeaderProps} from './VMHeader';

/**
 * A test may call this several times: `screen` then refers to the latest render, so presses reach
 * the newest header.
 */
const show = (header: VMHeaderProps) =>
  render(
    <LightTheme>
      <VMHeader {...header} />
    </LightTheme>,
  );

test('the back button calls `customBackAction`, else `popToTop` if asked for, else `goBack`', () => {
  const navigationRef = {goBack: jest.fn(), popToTop: jest.fn()};
  const customBackAction = jest.fn();
  const back = () => fireEvent.press(screen.getByTestId('Header/Back'));

  show({navigationRef});
  back();
  expect(navigationRef.goBack).toHaveBeenCalledTimes(1);

  show({navigationRef, popToTopOnBack: true});
  back();
  expect(navigationRef.popToTop).toHaveBeenCalledTimes(1);

  // A navigation object without `popToTop` makes the press do nothing; it doesn't fall back to
  // `goBack`. The final counts prove it, as `goBack` still stands at one call.
  show({navigationRef: {goBack: navigationRef.goBack}, popToTopOnBack: true});
  back();

  show({navigationRef, popToTopOnBack: true, customBackAction});
  back();
  expect(customBackAction).toHaveBeenCalledTimes(1);
  expect(navigationRef.goBack).toHaveBeenCalledTimes(1);
  expect(navigationRef.popToTop).toHaveBeenCalledTimes(1);
});

test('without a navigation object there are no back and search buttons', () => {
  show({title: 'Cos'});
  expect(screen.queryByTestId('Header/Back')).toBeNull();
  expect(screen.queryByTestId('Header/Search')).toBeNull();
});

/**
 * Builds a simple product in stock at 49.90. `stock` is merged into the offer, while `more`
 * replaces whole fields, so `offers: []` removes the offer altogether. The cast is needed because
 * only the fields that matter here are filled in.
 */
const productWith = (stock: Partial<ProductOffer['stock']>, more?: Partial<CatalogProduct>) =>
  ({
    type_id: 'simple',
    is_eol: 0,
    offers: [{price: {selling_price: '49.90'}, stock: {status: 1, ...stock}}],
    ...more,
  }) as CatalogProduct;

// Each row holds a name, a product and the expected result. The string "49.90" becomes the number
// 49.9, and "lei/m2" gives the unit "m2". Stock in a store keeps a product enabled, except for the
// type "zivuzer". A product no longer sold has no price but isn't disabled, whereas one without
// offers is both. `toEqual` treats an undefined field like an absent one.
test.each<[string, CatalogProduct | undefined, ReturnType<typeof headerProduct>]>([
  [
    'in stock, sold by the square metre',
    productWith({}, {price_visibility: 'PerFactor', price_unit: 'lei/m2'}),
    {sellingPrice: 49.9, disabled: false, pricePerPackage: true, packageUnit: 'm2'},
  ],
  [
    'left in a store only',
    productWith({status: 0, available_in_store: 1}),
    {sellingPrice: 49.9, disabled: false, pricePerPackage: false, packageUnit: undefined},
  ],
  [
    'a top-up that is out of stock',
    productWith({status: 0, available_in_store: 1}, {type_id: 'zivuzer'}),
    {sellingPrice: 49.9, disabled: true, pricePerPackage: false, packageUnit: undefined},
  ],
  [
    'out of stock',
    productWith({status: 0}),
    {sellingPrice: 49.9, disabled: true, pricePerPackage: false, packageUnit: undefined},
  ],
  [
    'no longer sold',
    productWith({}, {is_eol: 1}),
    {sellingPrice: undefined, disabled: false, pricePerPackage: false, packageUnit: undefined},
  ],
  [
    'without offers',
    productWith({}, {offers: []}),
    {sellingPrice: undefined, disabled: true, pricePerPackage: false, packageUnit: undefined},
  ],
])('the price of a product %s', (_, product, expected) => expect(headerProduct(product)).toEqual(expected));
