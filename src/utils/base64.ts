/** Standard Base64, with padding, of the text's UTF-8 bytes. */
export function encodeBase64(text: string): string {
  const bytes = new TextEncoder().encode(text);
  return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));
}

/** The text behind `encodeBase64`; a text that is no Base64 gives "". */
export function decodeBase64(encoded: string): string {
  try {
    return decodeURIComponent(
      Array.from(
        atob(encoded),
        character => `%${character.charCodeAt(0).toString(16).padStart(2, '0')}`,
      ).join(''),
    );
  } catch {
    return '';
  }
}
