/**
 * Test ids of the login and password recovery screens. The prefix before the slash keeps equal
 * names apart, such as `EmailValidationError`, which both objects have.
 */
export const LoginScreenIds = {
  RevealPassword: 'Login/RevealPassword',
  EmailValidationError: 'Login/EmailValidationError',
  PasswordValidationError: 'Login/PasswordValidationError',
  ForgotPasswordButton: 'Login/ForgotPasswordButton',
  CreateAccountButton: 'Login/CreateAccountButton',
} as const;

export const RecoverPasswordIds = {
  EmailInput: 'RecoverPass/EmailInput',
  EmailValidationError: 'RecoverPass/EmailValidationError',
  RecoverPassButton: 'RecoverPass/RecoverPasswordButton',
} as const;
