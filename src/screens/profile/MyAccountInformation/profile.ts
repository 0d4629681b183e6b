import {atLeast, type FormRuleSet, filled, atMost, lengthRules, required} from '@/components/form/rules';
import {holds, isChanged} from '@/features/requests/holds';
import {loadCustomer} from '@/features/session/loadCustomer';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Customer} from '@/models/customer';
import {getAuthInfoState} from '@/state/selectors';
import {setUserInformation} from '@/state/session/actions';
import {store} from '@/state/store';
import {multipleValidation, type ValidationType, ValidationTypes} from '@/utils/validators';

export interface ProfileForm {
  lastName: string;
  firstName: string;
  alias: string;
  email: string;
  mobile: string;
  /** Whether signing in needs a code by SMS. */
  hasTwoSteps: boolean;
}

export const profileOf = (customer?: Customer): ProfileForm => ({
  lastName: customer?.last_name ?? '',
  firstName: customer?.first_name ?? '',
  alias: customer?.alias ?? '',
  email: customer?.email ?? '',
  mobile: customer?.telephone ?? '',
  hasTwoSteps: Boolean(customer?.mfa_sms),
});

const characters =
  (types: ValidationType[], mostWords?: number): FormRuleSet['validate'] =>
  value =>
    multipleValidation(value, types, mostWords);

const nameRules: FormRuleSet = {
  ...lengthRules(3, 60),
  validate: filled(characters([ValidationTypes.alphaNumericWithDiacritics])),
};

export const profileRules = {
  lastName: nameRules,
  firstName: nameRules,
  alias: {
    required,
    maxLength: atMost(15),
    validate: filled(
      characters([ValidationTypes.diacritics, ValidationTypes.alias, ValidationTypes.numberOfWords], 3),
    ),
  },
  email: {
    required,
    maxLength: atMost(255),
    minLength: atLeast(5),
    validate: characters([ValidationTypes.diacritics, ValidationTypes.email]),
  },
} satisfies Partial<Record<keyof ProfileForm, FormRuleSet>>;

/** With `telephone` only where the number isn't changed by an SMS code. */
type SentProfile = Required<Pick<Customer, 'first_name' | 'last_name' | 'email' | 'alias' | 'mfa_sms'>> &
  Pick<Customer, 'telephone'>;

export const profileToSend = (form: ProfileForm, withTelephone: boolean): SentProfile => ({
  first_name: form.firstName.trim(),
  last_name: form.lastName.trim(),
  email: form.email,
  ...(withTelephone && {telephone: form.mobile}),
  alias: form.alias.trim(),
  mfa_sms: form.hasTwoSteps ? 1 : 0,
});

/** Saving sends the whole profile, which another device may have changed since the app was started. */
export async function refreshProfile() {
  const known = getAuthInfoState(store.getState());
  const customer = await loadCustomer();
  // A change that was saved meanwhile is newer than this response.
  const isNewest = getAuthInfoState(store.getState()) === known;
  if (known && isNewest && customer?.id === known.customer.id) {
    store.dispatch(setUserInformation({...known, customer}));
  }
  return customer ?? null;
}

export async function saveProfile(profile: SentProfile) {
  const body = {changePassword: false, ...profile};
  const {data} = await orvikAxiosInstance.put<{messages?: string[]}>('customer-management/customer', body);
  return data.messages?.[0];
}

/** Whether the account holds what was sent. Resolves with an empty message then, because the backend's own was lost. */
export async function findProfile(
  {email, ...sent}: SentProfile,
  before: Customer | undefined,
): Promise<string | null> {
  const held = (await loadCustomer()) ?? {};
  if (!isChanged(held, sent, before ?? {})) {
    return null;
  }
  if (!holds(held, {email})) {
    throw new Error('A new e-mail is in the account only once its link has been opened');
  }
  return '';
}
