const MASK = '***';

/** Path segments that are followed by a one-time token. */
const WORDS_BEFORE_TOKENS = [
  'resetare-parola',
  'modificare-email',
  'confirmare-stergere-cont',
  'resetpassword',
  'action-tokens',
  'payagain',
  'plateste-comanda',
  'dezabonare',
];

const PHONE_NUMBER = /^(?:\+|00)?\d{9,15}$/;
const EMAIL_ADDRESS = /@/;
/** Long strings of letters and digits. URL keys, which consist of short words and hyphens, are no tokens. */
const TOKEN = /^(?=.*\d)(?=.*[a-z])[\w.~=-]{20,}$/i;
const URL_KEY = /^[a-z\d]{1,19}(?:-[a-z\d]{1,19})+$/;
const GUID = /^[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}$/i;

function decoded(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

function isSecret(segment: string, previousSegment: string | undefined): boolean {
  const text = decoded(segment);
  return (
    (previousSegment !== undefined && WORDS_BEFORE_TOKENS.includes(previousSegment.toLowerCase())) ||
    PHONE_NUMBER.test(text.replace(/[\s().-]/g, '')) ||
    EMAIL_ADDRESS.test(text) ||
    GUID.test(text) ||
    (TOKEN.test(text) && !URL_KEY.test(text))
  );
}

/** Removes the query, tokens, phone numbers and e-mail addresses, for logs and crash reports. */
export function maskAddress(address: string): string {
  const [withoutQuery] = address.split(/[?#]/);
  const [, origin, path] = /^([a-z][\w+.-]*:\/\/[^/]*)?(.*)$/is.exec(withoutQuery) ?? ['', '', ''];
  const segments = path.split('/');
  const maskedPath = segments
    .map((segment, index) => (segment !== '' && isSecret(segment, segments[index - 1]) ? MASK : segment))
    .join('/');
  return (origin ?? '').replace(/\/\/[^/@]*@/, '//') + maskedPath;
}
