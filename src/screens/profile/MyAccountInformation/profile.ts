import {atLeast, type FormRuleSet, filled, atMost, lengthRules, required} from '@/components/form/rules';
import {holds, isChanged} from '@/features/requests/holds';
import {changeCustomer} from '@/features/session/changeCustomer';
import {loadCustomer} from '@/features/session/loadCustomer';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Customer} from '@/models/customer';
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

export type ProfileEdits = Partial<SentProfile>;

export const profileToSend = (form: ProfileForm, withTelephone: boolean): SentProfile => ({
  first_name: form.firstName.trim(),
  last_name: form.lastName.trim(),
  email: form.email,
  ...(withTelephone && {telephone: form.mobile}),
  alias: form.alias.trim(),
  mfa_sms: form.hasTwoSteps ? 1 : 0,
});

/** What the customer has edited. */
export const editsOf = (profile: SentProfile, before: Customer | undefined): ProfileEdits =>
  Object.fromEntries(
    Object.entries(profile).filter(([name, value]) => !holds(before ?? {}, {[name]: value})),
  );

/** The backend takes whole profiles only, and another device may have changed this one since the app has read it. */
export async function saveProfile(edits: ProfileEdits, withTelephone: boolean) {
  const held = await loadCustomer();
  if (!held) {
    throw new Error('The response contains no customer');
  }
  changeCustomer(held.id, held);
  const body = {changePassword: false, ...profileToSend(profileOf(held), withTelephone), ...edits};
  const {data} = await orvikAxiosInstance.put<{messages?: string[]}>('customer-management/customer', body);
  return data.messages?.[0];
}

/** Whether the account holds what was sent. Resolves with an empty message then, because the backend's own was lost. */
export async function findProfile(
  {email, ...sent}: ProfileEdits,
  before: Customer | undefined,
): Promise<string | null> {
  const held = (await loadCustomer()) ?? {};
  if (!isChanged(held, sent, before ?? {})) {
    return null;
  }
  if (email && !holds(held, {email})) {
    throw new Error('A new e-mail is in the account only once its link has been opened');
  }
  return '';
}
