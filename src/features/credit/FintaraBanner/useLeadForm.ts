/*
 * Holds the state of the credit request form and sends it. The fields start with the customer's
 * data; a valid submit is turned into a lead and posted. Success empties the form, while a failure
 * leaves the input for another try.
 */
import {useForm} from 'react-hook-form';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useChange} from '@/features/requests/useChange';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Num} from '@/models/common';
import type {Customer} from '@/models/customer';
import type {FintaraLead} from '@/models/payments';

export type LeadValues = {
  totalProducts: string;
  lastName: string;
  firstName: string;
  email: string;
  phone: string;
  terms: boolean;
};

const NOT_SENT = 'Nu s-a putut trimite mesajul. Te rugam sa incerci din nou.';

/**
 * Serves twice: as the base of the initial values and as what the form is reset to, which also
 * withdraws the consent.
 */
const empty: LeadValues = {
  totalProducts: '',
  lastName: '',
  firstName: '',
  email: '',
  phone: '',
  terms: false,
};

/**
 * A given price is sent as a number, '2400.00' as 2400, whereas a typed amount goes out as the
 * text it is.
 */
const toLead = (values: LeadValues, productPrice: Num | undefined): FintaraLead => ({
  firstname: values.firstName,
  lastname: values.lastName,
  email: values.email,
  phone: values.phone,
  amount: productPrice === undefined ? values.totalProducts : Number(productPrice),
  rates: 12,
});

/** The form for requesting a credit. */
export function useLeadForm(customer: Customer, productPrice: Num | undefined) {
  const addMessage = useAddMessage();
  // The defaults count only when the form is created. Another customer's data gets in because
  // FintaraBanner's key mounts everything anew.
  const form = useForm<LeadValues>({
    mode: 'all',
    defaultValues: {
      ...empty,
      lastName: customer.last_name,
      firstName: customer.first_name,
      email: customer.email,
      phone: customer.telephone ?? '',
    },
  });

  const {send} = useChange(
    (values: LeadValues) => orvikAxiosInstance.post('/oms/fintara/leads', toLead(values, productPrice)),
    {
      // One message for all refusals.
      onFailure: () => addMessage(NOT_SENT, 'error'),
      onDone: () => {
        form.reset(empty);
        addMessage('Solicitarea ta a fost inregistrata!', 'success');
      },
    },
  );

  // Called when validation fails. The consent has no error text beside its box, so it is explained
  // in a message.
  const explainRefusal = () => {
    if (!form.getValues('terms')) {
      addMessage('Va rugam sa acceptati termenii si conditiile.', 'error');
    }
  };

  return {
    form,
    // handleSubmit returns a function, which is called at once. Awaiting send inside it keeps
    // isSubmitting true for the whole request.
    send: () => void form.handleSubmit(async values => void (await send(values)), explainRefusal)(),
  };
}
