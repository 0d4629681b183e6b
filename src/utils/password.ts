import {asText} from './lenient';

const RULES = {
  uppercase: /[A-Z]/,
  lowercase: /[a-z]/,
  digit: /\d/,
  special: /\W/,
  length: /^[^]{6}/,
};

export type PasswordRule = keyof typeof RULES;

/** The rules that a password meets, and their number, from 0 to 5. */
export const getPasswordComplexity = (
  password: string | null | undefined,
): {complexity: number; messages: PasswordRule[]} => {
  const messages = (Object.keys(RULES) as PasswordRule[]).filter(rule => RULES[rule].test(asText(password)));
  return {complexity: messages.length, messages};
};
