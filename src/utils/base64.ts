/** Encodes a text as UTF-8 and Base64. */
export function encodeBase64(text: string): string {
  const bytes = new TextEncoder().encode(text);
  return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));
}

/** Reverses `encodeBase64`. Returns "" for invalid input. */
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
