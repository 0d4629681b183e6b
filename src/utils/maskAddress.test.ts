import {maskAddress} from './maskAddress';

test.each([
  // Parts that help with debugging are kept.
  ['https://shop.example/gateway/checkout/cart/item', 'https://shop.example/gateway/checkout/cart/item'],
  [
    'https://shop.example/telefon-samsung-galaxy-s24-ultra-256gb/cpd/SMTS24U256/',
    'https://shop.example/telefon-samsung-galaxy-s24-ultra-256gb/cpd/SMTS24U256/',
  ],
  ['/catalog/product/1234567', '/catalog/product/1234567'],
  ['http://localhost:4400/gateway/cms/stores', 'http://localhost:4400/gateway/cms/stores'],
  // Personal data is removed.
  ['https://shop.example/cauta?q=laptop&token=abc', 'https://shop.example/cauta'],
  ['https://shop.example/pagina#token=abc', 'https://shop.example/pagina'],
  ['https://user:secret@shop.example/home', 'https://shop.example/home'],
  ['/cont/resetare-parola/abc', '/cont/resetare-parola/***'],
  ['customer-management/customer/resetPassword/9f8e', 'customer-management/customer/resetPassword/***'],
  ['customer-management/customer/action-tokens/a1', 'customer-management/customer/action-tokens/***'],
  ['/oms/orders/payAgain/77', '/oms/orders/payAgain/***'],
  ['/crm/clients/0722123456/orders', '/crm/clients/***/orders'],
  ['/crm/clients/+40 722 123 456', '/crm/clients/***'],
  ['/crm/clients/%2B40722123456', '/crm/clients/***'],
  ['/newsletter/ana%40example.com/', '/newsletter/***/'],
  ['/cart/7d1f0c2e-52a4-4b5e-9a4f-0c1d2e3f4a5b', '/cart/***'],
  ['/session/eyJhbGciOiJIUzI1NiJ9.eyJpZCI6MX0.c2ln', '/session/***'],
])('%s is reported as %s', (address, reported) => {
  expect(maskAddress(address)).toBe(reported);
});
