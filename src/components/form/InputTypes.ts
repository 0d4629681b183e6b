/** Field names that several forms use. */
export const InputTypes = {
  FIRST_NAME: 'firstName',
  LAST_NAME: 'lastName',
  PASSWORD: 'password',
  CONFIRM_PASSWORD: 'confirmPassword',
  PHONE_NUMBER: 'phoneNumber',
  EMAIL: 'email',
  TERMS_AND_CONDITIONS: 'termsAndConditions',
} as const;
