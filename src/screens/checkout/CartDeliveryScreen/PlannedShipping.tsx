import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {PlannedDay} from '@/features/checkout/delivery/PlannedDay';
import {getCartSelection} from '@/state/selectors';

import {planDelivery} from './chooseDelivery';

interface PlannedShippingProps {
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
  disabled: boolean;
}

/** The planned delivery day. Changes are saved to the cart at once. */
export function PlannedShipping({isTicked, onTick, disabled}: PlannedShippingProps) {
  const addMessage = useAddMessage();
  const {address, plannedShippingDate: day} = useSelector(getCartSelection).deliveryMethod;

  const toggle = () => {
    if (!address) {
      addMessage('Te rugam sa adaugi o adresa');
      return;
    }
    onTick(!isTicked);
    if (day) {
      planDelivery(null);
    }
  };

  return (
    <PlannedDay
      isTicked={isTicked}
      onToggle={toggle}
      day={day}
      onSelectDay={planDelivery}
      disabled={disabled}
    />
  );
}
