import {useState} from 'react';
import {useWindowDimensions} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {SheetForm} from '@/components/form/SheetForm';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useMinimizedSheet} from '@/components/sheet/useMinimizedSheet';
import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {t} from '@/i18n';
import type {ReturnEligibleItem} from '@/models/orders';

import type {BankDetails} from './returnBody';
import {ReturnRequestForm} from './ReturnRequestForm';
import {useReturnForm} from './useReturnForm';

/** The message sheet opens when the form's sheet has closed. */
const MESSAGE_DELAY = 200; // ms

interface ReturnRequestSheetProps {
  item: ReturnEligibleItem;
  bankDetails: BankDetails;
  /** Called when the sheet has closed. */
  onClosed: () => void;
  onSent?: () => void;
}

/** The form for returning a product. It opens when it mounts, and keeps its input while an address is added. */
export function ReturnRequestSheet({item, bankDetails, onClosed, onSent}: ReturnRequestSheetProps) {
  const {height} = useWindowDimensions();
  const addMessage = useAddMessage();
  const [isOpen, setIsOpen] = useState(true);
  const {minimize, sheetProps} = useMinimizedSheet(isOpen, onClosed);
  const close = () => setIsOpen(false);
  const {form, isBusy, send} = useReturnForm(item, bankDetails, () => {
    close();
    onSent?.();
    setTimeout(() => addMessage(t('myAccount:returnProducts:successMessage'), 'success'), MESSAGE_DELAY);
  });

  return (
    <BottomModal {...sheetProps} swipeable={false} snapPoints={[height - 100]}>
      <SheetForm
        control={form.control}
        title={t('myAccount:returnProducts:returnRequest')}
        loading={false}
        primaryButton={t('misc:send')}
        primaryButtonAccessibilityLabel="Return/Send"
        isPrimaryButtonDisabled={isBusy}
        onPressPrimaryButton={() => void send()}
        secondaryButton={t('misc:cancel')}
        onPressSecondaryButton={close}
      >
        <ReturnRequestForm item={item} form={form} bankDetails={bankDetails} onLeave={minimize} />
      </SheetForm>
      {isBusy && <SpinnerLayer label="Se trimite cererea" />}
    </BottomModal>
  );
}
