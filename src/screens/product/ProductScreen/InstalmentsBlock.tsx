/*
 * Chooses between a placeholder, nothing at all and the funding section, depending on how far the
 * loan offers have loaded and whether a supported one is among them.
 */
import type {Ref} from 'react';
import {View} from 'react-native';

import {FundingSection} from '@/features/product/FundingSection/FundingSection';
import {FundingSectionSkeleton} from '@/features/product/FundingSection/FundingSectionSkeleton';
import type {LoanSimulationOffers} from '@/models/payments';
import type {CatalogProduct} from '@/models/product';

interface InstalmentsBlockProps {
  product: CatalogProduct;
  paymentMethods: LoanSimulationOffers | undefined;
  isLoading: boolean;
  onAdd: () => void;
  disableBackAction: () => void;
  ref: Ref<View>;
}

/** The ways to pay the product in instalments. Customers with a promotion of their own get the credit's banner. */
export function InstalmentsBlock({
  product,
  paymentMethods = {},
  isLoading,
  onAdd,
  disableBackAction,
  ref,
}: InstalmentsBlockProps) {
  // Must come before the check for offers: while they load they can still be undefined, and the
  // block would vanish instead of showing its placeholder.
  if (isLoading) {
    return <FundingSectionSkeleton />;
  }
  if (!paymentMethods.fintara && !paymentMethods.oney_facilypay) {
    return null;
  }
  // The ref is attached only here, so it is null during loading and when there are no offers.
  return (
    <View ref={ref}>
      <FundingSection
        productSKU={product.sku}
        paymentMethods={paymentMethods}
        productOffers={product.offers ?? []}
        mainOffer={product.mainOffer}
        onAdd={onAdd}
        disableBackAction={disableBackAction}
      />
    </View>
  );
}
