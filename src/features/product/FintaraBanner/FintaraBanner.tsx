import {type ReactNode, useState} from 'react';
import {useSelector} from 'react-redux';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import type {Num} from '@/models/common';
import type {Customer} from '@/models/customer';
import {getAuthInfoState, getGlobalConfig} from '@/state/selectors';

import {BannerFace} from './BannerFace';
import {bannerSubtitle, bannerTitle, productTitle} from './bannerTexts';
import {LeadSheetContent} from './LeadSheetContent';
import {useLeadForm} from './useLeadForm';

interface FintaraBannerProps {
  /** The amount to finance. Without one the customer is asked for it. */
  productPrice?: Num;
  /** On a product's page the title tells the monthly instalment. */
  fromPDP?: boolean;
  /** What the credit is for, at the top of the sheet. */
  customContent?: ReactNode;
}

/** Offers a credit without interest to the customers whom the provider has chosen. */
export function FintaraBanner(props: FintaraBannerProps) {
  const customer = useSelector(getAuthInfoState)?.customer;
  // Another customer gets a new form: nobody sees what was typed by the one before.
  return customer?.has_promo?.length ? (
    <CustomerBanner key={customer.id} customer={customer} {...props} />
  ) : null;
}

function CustomerBanner({
  customer,
  productPrice,
  fromPDP = false,
  customContent,
}: FintaraBannerProps & {customer: Customer}) {
  const settings = useSelector(getGlobalConfig);
  const [isOpen, setIsOpen] = useState(false);
  // Kept here: what was typed outlives the sheet.
  const lead = useLeadForm(customer, productPrice);
  const canAsk = settings?.bannerWithModal === true;
  const title = fromPDP
    ? productPrice !== undefined
      ? productTitle(settings, customer.first_name, productPrice)
      : ''
    : bannerTitle(settings, customer.first_name);

  return (
    <>
      <BannerFace
        title={title}
        subtitle={bannerSubtitle(settings)}
        onPress={canAsk ? () => setIsOpen(true) : undefined}
      />
      {canAsk && (
        <BottomModal white visible={isOpen} onClose={() => setIsOpen(false)}>
          <LeadSheetContent
            lead={lead}
            asksForAmount={productPrice === undefined}
            customContent={customContent}
          />
        </BottomModal>
      )}
    </>
  );
}
