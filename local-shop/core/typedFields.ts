/*
 * Reads fields that customers fill in themselves and answers 400 with a Romanian message when a
 * value does not fit. Numbers and texts go through the general readers of the requests module, and
 * read swaps their error for the given message. Telephone, e-mail and IBAN are tested here
 * directly.
 */
import {refuse} from './refusals';
import {bodyNumber, bodyText} from './requests';
import {isTelephone} from './telephone';

type Body = Record<string, unknown>;

/** What customers type themselves is refused in their own language. */
function read<Value>(message: string, value: () => Value): Value {
  try {
    return value();
  } catch {
    throw refuse(400, message);
  }
}

export const typedNumber = (
  body: Body,
  key: string,
  limits: Parameters<typeof bodyNumber>[2],
  message: string,
) => read(message, () => bodyNumber(body, key, limits));

export const typedText = (body: Body, key: string, limits: Parameters<typeof bodyText>[2], message: string) =>
  read(message, () => bodyText(body, key, limits));

export const typedQuantity = (body: Body, least = 1) =>
  typedNumber(
    body,
    'quantity',
    {least, whole: true},
    `Cantitatea trebuie să fie un număr întreg, cel puțin ${least}.`,
  );

export function typedTelephone(body: Body, key: string): string {
  const telephone = body[key];
  if (typeof telephone !== 'string' || !isTelephone(telephone)) {
    throw refuse(400, 'Numărul de telefon nu este valid.');
  }
  return telephone;
}

const E_MAIL = /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/;

const isEmail = (text: string) => E_MAIL.test(text);

export function typedEmail(body: Body, key: string): string {
  // Anything but a string becomes an empty text, which the pattern then refuses like a missing
  // field.
  const email = typeof body[key] === 'string' ? body[key].trim() : '';
  if (email.length > 255 || !isEmail(email)) {
    throw refuse(400, 'Adresa de email este incorecta.');
  }
  return email;
}

/** The account number of a Romanian bank: its letters count as 10 to 35, and all of it leaves 1 by 97. */
export function typedIban(body: Body, key: string): string {
  const iban = String(body[key]).replace(/\s/g, '').toUpperCase();
  // The first four characters move to the end and letters become numbers, R 27 and O 24, so a
  // leading RO49 ends the row as 272449.
  const digits = (iban.slice(4) + iban.slice(0, 4)).replace(/[A-Z]/g, letter => `${parseInt(letter, 36)}`);
  // The pattern has to come first: BigInt throws a SyntaxError on other signs, and || skips it
  // once the pattern has failed.
  if (!/^RO\d\d[A-Z]{4}[A-Z\d]{16}$/.test(iban) || BigInt(digits) % 97n !== 1n) {
    throw refuse(400, 'Codul IBAN nu este valid.');
  }
  return iban;
}
