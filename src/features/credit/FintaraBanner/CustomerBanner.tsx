/*
 * Connects the banner with its sheet: the settings from the store supply the texts and decide
 * whether a press opens anything. The form lives in this component and is handed down to the
 * sheet's content, which only renders it.
 */
import {useState} from 'react';
import {useSelector} from 'react-redux';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import type {Customer} from '@/models/customer';
import {getGlobalConfig} from '@/state/selectors';

import {BannerFace} from './BannerFace';
import {bannerSubtitle, bannerTitle, productTitle} from './bannerTexts';
import type {FintaraBannerProps} from './FintaraBanner';
import {LeadSheetContent} from './LeadSheetContent';
import {useLeadForm} from './useLeadForm';

/** The banner and, if the shop's settings enable it, the sheet with the credit request form. */
export function CustomerBanner({
  customer,
  productPrice,
  fromPDP = false,
  customContent,
  style,
}: FintaraBannerProps & {customer: Customer}) {
  const settings = useSelector(getGlobalConfig);
  const [isOpen, setIsOpen] = useState(false);
  // Kept here, so that the input survives closing the sheet.
  const lead = useLeadForm(customer, productPrice);
  // Compared strictly, so that settings that are null or lack the flag give a banner that can't be
  // pressed and has no sheet.
  const canAsk = settings?.bannerWithModal === true;
  // Both functions are called with the same three arguments; bannerTitle ignores the price.
  const title = fromPDP ? productTitle : bannerTitle;

  // The form asks for an amount only if the price is undefined, so a price of 0 still counts as
  // given.
  return (
    <>
      <BannerFace
        title={title(settings, customer.first_name, productPrice)}
        subtitle={bannerSubtitle(settings)}
        style={style}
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
