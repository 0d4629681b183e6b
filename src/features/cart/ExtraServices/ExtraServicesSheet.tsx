import {useState} from 'react';

import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {t} from '@/i18n';
import type {CartServiceOffer} from '@/models/cart';

import type {ServiceOffers} from './offeredServices';
import {ServiceList} from './ServiceList';
import {nothingSelected, selectedOffers} from './serviceSelection';

interface ExtraServicesSheetProps {
  offers: ServiceOffers | undefined;
  onAdd: (chosen: CartServiceOffer[]) => void;
  onClose: () => void;
}

/** The content of the sheet in which services for a line are chosen. */
export function ExtraServicesSheet({offers, onAdd, onClose}: ExtraServicesSheetProps) {
  const [selection, setSelection] = useState(nothingSelected);

  const add = () => {
    onAdd(selectedOffers(selection));
    onClose();
  };

  return (
    <>
      <ServiceList offers={offers} selection={selection} onChange={setSelection} />
      <VMBottomActionAreaWithLoader
        isFlat
        secondaryButton={t('basket:servicesName:cancel')}
        onPressSecondaryButton={onClose}
        primaryButton={t('basket:servicesName:add')}
        primaryButtonAccessibilityLabel="ExtraService/Add"
        onPressPrimaryButton={add}
      />
    </>
  );
}
