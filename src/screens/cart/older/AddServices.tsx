/*
 * Offers extra services for a cart line: a link opens a sheet where services are ticked, and the
 * add button passes the chosen offers to useServiceChanges. AddServices holds whether the sheet is
 * open, and ServicesSheet holds the selection until it is confirmed or dropped.
 */
import {useState} from 'react';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {LineLink} from '@/features/cart/CartItem/LineLink';
import {ServiceList} from '@/features/cart/ExtraServices/ServiceList';
import {nothingSelected, selectedOffers} from '@/features/cart/ExtraServices/serviceSelection';
import {useServiceChanges} from '@/features/cart/ExtraServices/useServiceChanges';
import {t} from '@/i18n';
import type {CartLine, CartServiceOffer} from '@/models/cart';
import type {Id} from '@/models/common';

interface AddServicesProps {
  line: CartLine;
  /** The promo pack that the line belongs to. */
  bundleId?: Id;
}

/** A link to the sheet with the services that can be bought with a line. */
export function AddServices({line, bundleId}: AddServicesProps) {
  const [isOpen, setIsOpen] = useState(false);
  // The bundleId goes with the line, so a service chosen for a product in a pack is added with the
  // pack's id; for an ordinary line it is undefined.
  const {add} = useServiceChanges(line, bundleId);
  // With offers missing or an empty object, neither the link nor the sheet is rendered.
  const offers = line.add_to_cart_available_links;
  const close = () => setIsOpen(false);
  return Object.keys(offers ?? {}).length > 0 ? (
    <>
      <LineLink testID="Cart/Services" onPress={() => setIsOpen(true)}>
        {t('basket:extraServices:addServices')}
      </LineLink>
      <BottomModal visible={isOpen} onClose={close}>
        <ServicesSheet offers={offers} onAdd={add} onClose={close} />
      </BottomModal>
    </>
  ) : null;
}

interface ServicesSheetProps {
  offers: CartLine['add_to_cart_available_links'];
  /**
   * Gets at least one offer, since the add button is disabled while nothing is chosen.
   */
  onAdd: (chosen: CartServiceOffer[]) => void;
  onClose: () => void;
}

/** A component of its own, so that its selection is reset each time the sheet opens. */
function ServicesSheet({offers, onAdd, onClose}: ServicesSheetProps) {
  const [selection, setSelection] = useState(nothingSelected);
  // Worked out from the selection at each render, so the disabled state of the button and the
  // offers passed to onAdd agree.
  const chosen = selectedOffers(selection);
  return (
    <>
      <ServiceList withOptions={false} offers={offers} selection={selection} onChange={setSelection} />
      <VMBottomActionAreaWithLoader
        isFlat
        secondaryButton={t('basket:servicesName:cancel')}
        onPressSecondaryButton={onClose}
        primaryButton={t('basket:servicesName:add')}
        primaryButtonAccessibilityLabel="ExtraService/Add"
        isPrimaryButtonDisabled={chosen.length === 0}
        onPressPrimaryButton={() => {
          // The sheet closes right after handing over the offers, without waiting for a result.
          // Cancelling calls onClose alone, and the selection is dropped.
          onAdd(chosen);
          onClose();
        }}
      />
    </>
  );
}
