import {useState} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {formatDate} from '@/components/CustomCalendar/calendarDays';
import {SelectDate} from '@/components/SelectDate/SelectDate';
import {VMButton} from '@/components/VMButton/VMButton';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';

const inDays = (count: number) => {
  const day = new Date();
  day.setDate(day.getDate() + count);
  return formatDate(day);
};

export function SelectDateSection() {
  const insets = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  const [day, setDay] = useState<string>();
  return (
    <Section>
      <Example title="a day out of a few, across the turn of the month">
        <VMButton accessabilityLabel="gallery/openDate" onPress={() => setIsOpen(true)}>
          {day ?? 'Alege data'}
        </VMButton>
        <BottomModal white withButtons visible={isOpen} onClose={() => setIsOpen(false)}>
          <SelectDate
            insets={insets}
            availableDays={[3, 4, 6, 9, 33].map(inDays)}
            selectedDay={day}
            selectDate={setDay}
            onClose={() => setIsOpen(false)}
          />
        </BottomModal>
      </Example>
    </Section>
  );
}
