/** The cart's and the checkout's rows of services. */
export const BasketExtraServices = {
  ExtraServiceCategory: 'ExtraService/Category',
  ExtraServiceName: 'ExtraService/Name',
  ExtraServiceQty: 'ExtraService/Quantity',
  ExtraServicePrice: 'ExtraService/Price',
} as const;
