export const AddressPreviewTestIds = {
  CustomerType: 'AddressPreview/CustomerType',
  FullAddress: 'AddressPreview/FullAddress',
  NoAddress: 'AddressPreview/NoAddress',
  PersonalData: 'AddressPreview/PersonalData',
  AddressData: 'AddressPreview/AddressData',
  ModifyAddress: 'AddressPreview/ModifyAddress',
} as const;
