/*
 * Lays out the sheet: a picture, the offer and the request form in one scroll view that makes room
 * for the keyboard. It owns no data; the form and its send come in as lead, and the form's own
 * state decides when the spinner covers the sheet.
 */
import type {ReactNode} from 'react';
import {useFormState} from 'react-hook-form';
import {StyleSheet} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {DropDownAnimated} from './DropDownAnimated';
import {LeadForm} from './LeadForm';
import {OfferText} from './OfferText';
import type {useLeadForm} from './useLeadForm';

interface LeadSheetContentProps {
  /**
   * Typed by the hook's result, so a change to what useLeadForm returns shows up here and in the
   * props spread into LeadForm.
   */
  lead: ReturnType<typeof useLeadForm>;
  asksForAmount: boolean;
  customContent?: ReactNode;
}

export function LeadSheetContent({lead, asksForAmount, customContent}: LeadSheetContentProps) {
  // Remains true until the request has settled, because the submit handler in useLeadForm awaits
  // it.
  const {isSubmitting} = useFormState({control: lead.form.control});
  // With custom content the offer moves into a collapsed panel, so that the form isn't pushed far
  // down. The spinner is a sibling after the scroll view, so it lies over the content and doesn't
  // scroll with it. Handled taps reach a button even while the keyboard is open.
  return (
    <>
      <VMKeyboardScrollView
        enableOnAndroid
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <VMIcon name={iconsNames.fintaraBannerWithLogo} resizeMode="contain" customStyles={styles.picture} />
        {customContent ? (
          <>
            {customContent}
            <DropDownAnimated title="Detalii oferta">
              <OfferText />
            </DropDownAnimated>
          </>
        ) : (
          <OfferText />
        )}
        <LeadForm {...lead} asksForAmount={asksForAmount} />
      </VMKeyboardScrollView>
      {isSubmitting && <SpinnerLayer testID="Credit/Sending" label="Se trimite" />}
    </>
  );
}

const styles = StyleSheet.create({
  content: {gap: DEFAULT_SIZE, paddingHorizontal: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE},
  picture: {width: '100%', height: 70},
});
