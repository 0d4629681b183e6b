import {pathOf} from './pathOf';

test.each([
  [77, 'oms/orders/77/rma?source=77'],
  ['A/1?x=&#', 'oms/orders/A%2F1%3Fx%3D%26%23/rma?source=A%2F1%3Fx%3D%26%23'],
  ['..', 'oms/orders/%252E%252E/rma?source=%252E%252E'],
])('%s stays where it is put', (value, path) => {
  expect(pathOf`oms/orders/${value}/rma?source=${value}`).toBe(path);
  const {pathname} = new URL(path, 'https://gateway.example/');
  expect(pathname.split('/')).toHaveLength(5);
});
