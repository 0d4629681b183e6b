/*
 * Reads what customers type into cart forms and refuses a wrong value with 400 and a Romanian
 * message. The general readers do the checking for numbers, texts and quantities, and read
 * replaces their error with the message given by the caller.
 */
import {refuse} from '../../core/refusals';
import {bodyNumber, bodyText} from '../../core/requests';
import {isTelephone} from '../../core/telephone';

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
  // The number is returned as typed, with its spaces or prefix; the shortened form serves the
  // check alone.
  return telephone;
}
