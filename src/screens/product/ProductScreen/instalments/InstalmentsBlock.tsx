/*
 * Chooses what the product page shows about instalments: nothing, a skeleton, the credit banner or
 * the funding section. The customer's promotions come from the store, while the offers and their
 * loading state come from the parent.
 */
import type {Ref} from 'react';
import {View} from 'react-native';
import {useSelector} from 'react-redux';

import {FintaraBanner} from '@/features/credit/FintaraBanner/FintaraBanner';
import {canBeFunded} from '@/features/products/model/offers';
import type {LoanSimulationOffers} from '@/models/payments';
import type {CatalogProduct} from '@/models/product';
import {getAuthInfoState} from '@/state/selectors';

import {CreditedProduct} from './CreditedProduct';
import {FundingSection} from './FundingSection';
import {FundingSectionSkeleton} from './FundingSectionSkeleton';

interface InstalmentsBlockProps {
  product: CatalogProduct;
  paymentMethods: LoanSimulationOffers | undefined;
  isLoading: boolean;
  onAdd: () => void;
  disableBackAction: () => void;
  /**
   * Attached to the outer View, so it points to nothing while the skeleton or null is rendered.
   */
  ref: Ref<View>;
}

/** The instalment offers, or the credit banner for customers with a promotion. */
export function InstalmentsBlock({
  product,
  paymentMethods = {},
  isLoading,
  onAdd,
  disableBackAction,
  ref,
}: InstalmentsBlockProps) {
  // A guest, a customer without the field and an empty list all give false.
  const hasOwnPromotion = Boolean(useSelector(getAuthInfoState)?.customer?.has_promo?.length);
  // Undefined if the product has no offers.
  const price = product.offers?.[0]?.price.selling_price;
  // A customer with a promotion skips the canBeFunded check.
  if (!hasOwnPromotion && !canBeFunded(product)) {
    return null;
  }
  // Must come before the check for offers: while they load, paymentMethods may be the default {},
  // which would hide the skeleton.
  if (isLoading) {
    return <FundingSectionSkeleton />;
  }
  // Tests for presence, not length; requestLoanOffers leaves out empty lists.
  if (!paymentMethods.fintara && !paymentMethods.oney_facilypay) {
    return null;
  }
  return (
    <View ref={ref}>
      {hasOwnPromotion ? (
        <FintaraBanner
          fromPDP
          productPrice={price}
          customContent={<CreditedProduct product={product} price={price} />}
        />
      ) : (
        <FundingSection
          product={product}
          paymentMethods={paymentMethods}
          onAdd={onAdd}
          disableBackAction={disableBackAction}
        />
      )}
    </View>
  );
}
