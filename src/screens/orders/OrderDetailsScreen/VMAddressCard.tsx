/*
 * Lays out an order address in a titled card: the kind of owner, then name and phone, then the
 * postal address. Missing parts leave no stray separators behind.
 */
import {COMPANY_CUSTOMER_TYPE} from '@/constants/constants';
import {AddressTypeEnum} from '@/constants/enums';
import {t} from '@/i18n';
import type {OrderAddress} from '@/models/orders';
import {Text} from '@/theme/Text';

import {TitledCard} from './TitledCard';

/**
 * Drops undefined and empty parts before joining: 'a', undefined and 'b' with ', ' give 'a, b'. If
 * no part is left, the result is an empty string.
 */
const joined = (parts: (string | undefined)[], separator: string) => parts.filter(Boolean).join(separator);

const ownerOf = ({customer_type, company}: OrderAddress) =>
  customer_type === COMPANY_CUSTOMER_TYPE
    ? company || t('myAccount:myOrders:orderDetails:company')
    : t('myAccount:myOrders:orderDetails:individual');

/** The address to which an order goes, or that of its invoice. */
export function VMAddressCard({address, title}: {address: OrderAddress; title: string}) {
  const {type, firstname, lastname, telephone, street, region, city, country_code} = address;
  const name = joined([firstname, lastname], ' ');
  // Other types of address leave the phone out, and joined then shows the name without a dash.
  const phone = type === AddressTypeEnum.delivery_address ? telephone : undefined;
  return (
    <TitledCard title={title}>
      <Text variant="label">{ownerOf(address)}</Text>
      <Text variant="body">{joined([name, phone], ' - ')}</Text>
      <Text variant="body" tone="muted">
        {joined([street, region, city, country_code], ', ')}
      </Text>
    </TitledCard>
  );
}
