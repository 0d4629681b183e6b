/*
 * Defines the data of a registration and the request that creates the account. The form's values
 * are translated here into the backend's field names, while the phone number and the country come
 * in separately, as the caller has already prepared them.
 */
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Id} from '@/models/common';
import type {Country} from '@/models/content';

export type RegistrationForm = {
  firstName: string;
  lastName: string;
  email: string;
  mobile: string;
  password: string;
  password_confirm: string;
  termsAndConditions: boolean;
  subscribe_newsletter: boolean;
};

export const emptyRegistration: RegistrationForm = {
  firstName: '',
  lastName: '',
  email: '',
  mobile: '',
  password: '',
  password_confirm: '',
  termsAndConditions: false,
  subscribe_newsletter: false,
};

/** The text fields, from top to bottom. */
export const TEXT_FIELDS = [
  'firstName',
  'lastName',
  'email',
  'mobile',
  'password',
  'password_confirm',
] as const;
/**
 * Derived from the list, so a field added there also needs a rule in `useRegistrationRules`, whose
 * result is a record over these names.
 */
export type TextFieldName = (typeof TEXT_FIELDS)[number];

const NEWSLETTER_ID = 2;

/**
 * Everything is optional, so callers must cope with an answer that lacks the ID.
 */
export type NewCustomer = {id?: Id; email?: string; telephone?: string};

/** Creates the account, without signing in. */
export const register = (form: RegistrationForm, telephone: string, {code}: Country) =>
  orvikAxiosInstance.post<{customer?: NewCustomer}>('customer-management/customer', {
    first_name: form.firstName,
    last_name: form.lastName,
    email: form.email,
    telephone,
    password: form.password,
    password_confirm: form.password_confirm,
    country_code: code,
    ...(form.subscribe_newsletter && {newsletters: [{subscribe: true, id: NEWSLETTER_ID}]}),
  });
