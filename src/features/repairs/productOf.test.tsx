import {screen} from '@testing-library/react-native';

import {ProductPreview} from '@/components/ProductPreview/ProductPreview';
import {renderScreen} from '@/testing/renderScreen';

import {productOf} from './productOf';

test('a product without a title is pressed by its code', () => {
  renderScreen(() => <ProductPreview {...productOf({sku: 'TV1'})} />, {name: 'Repair'});
  expect(screen.getByTestId('Repairs/Product')).toHaveTextContent('Cod produs: TV1');
  expect(screen.getAllByText(/TV1/)).toHaveLength(1);
});
