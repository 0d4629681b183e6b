/*
 * Shows the address preview in four variants and the address picker behind a button. Each preview
 * keeps its own chosen address, so choosing in one leaves the others as they were. The picker's
 * list comes from the Redux store, while its open flag and its choice live in the section's local
 * state and are gone once it unmounts.
 */
import {useState} from 'react';
import {useSelector} from 'react-redux';

import {VMButton} from '@/components/VMButton/VMButton';
import {AddressPreview} from '@/features/addresses/AddressPreview/AddressPreview';
import {SelectAddressModal} from '@/features/addresses/SelectAddressModal/SelectAddressModal';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';
import type {CustomerAddress} from '@/models/customer';
import {getKnownAddresses} from '@/state/selectors';

const sample: CustomerAddress = {
  id: 1,
  customer_type: 1,
  first_name: 'Ana',
  last_name: 'Popescu',
  telephone: '0722123456',
  street: 'Str. Viitorului 18, ap. 4',
  region: 'Tulcea',
  city: 'Sulina',
  country_code: 'RO',
};

/**
 * The whole props object is spread into AddressPreview, so title reaches it along with the flags.
 * Only fromAbroad starts from null, which shows the preview with no address chosen; the other
 * variants start from sample.
 */
const Kind = (kind: {title: string; fromBilling?: boolean; fromAbroad?: boolean; fromSummary?: boolean}) => {
  const [address, setAddress] = useState<CustomerAddress | null>(kind.fromAbroad ? null : sample);
  return (
    <Example title={kind.title}>
      <AddressPreview {...kind} currentSelectedAddress={address} onSelectedAddress={setAddress} />
    </Example>
  );
};

export function AddressesSection() {
  const addresses = useSelector(getKnownAddresses);
  const [isOpen, setIsOpen] = useState(false);
  // Undefined until onSelectedAddress stores an address, so the button reads 'Alege adresa' first
  // and the chosen street afterwards.
  const [address, setAddress] = useState<CustomerAddress>();
  return (
    <Section>
      <Kind title="AddressPreview" />
      <Kind title="AddressPreview, for the invoice" fromBilling />
      <Kind title="AddressPreview, for a delivery abroad" fromAbroad />
      <Kind title="AddressPreview, in a summary" fromSummary />
      <Example title="SelectAddressModal, where goods are collected">
        <VMButton accessabilityLabel="gallery/openAddresses" onPress={() => setIsOpen(true)}>
          {address?.street ?? 'Alege adresa'}
        </VMButton>
        <SelectAddressModal
          fromMyService
          showModal={isOpen}
          addresses={addresses}
          selectedAddress={address}
          onSelectedAddress={setAddress}
          onCloseModal={() => setIsOpen(false)}
        />
      </Example>
    </Section>
  );
}
