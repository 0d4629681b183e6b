/*
 * Shows the chosen day in a picker field and opens a bottom modal to change it. The day itself
 * belongs to the parent, which gets a new one through `onChange`; only the open state lives here.
 * `SelectDate` receives `close` as well, so it can shut the modal.
 */
import {useState} from 'react';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {PickerField} from '@/components/form/PickerField';
import {SelectDate} from '@/components/SelectDate/SelectDate';

interface PickupDayFieldProps {
  days: readonly string[];
  day: string | undefined;
  onChange: (day: string) => void;
}

/** The day on which a product is collected. */
export function PickupDayField({days, day, onChange}: PickupDayFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <PickerField
        required
        label="Data de ridicare"
        placeholder="Alege"
        selected={day}
        testID="Repair/Day"
        onPress={() => setIsOpen(true)}
      />
      <BottomModal white visible={isOpen} onClose={close}>
        <SelectDate availableDays={days} selectedDay={day} selectDate={onChange} onClose={close} />
      </BottomModal>
    </>
  );
}
