/** The backend's "2024-07-01 10:00" as a text that can be parsed. Its times are always given at +02:00. */
export function formatStringForDate<Text extends string | null | undefined>(text: Text): Text | string {
  return text ? `${text.trim().replace(' ', 'T')}+02:00` : text;
}
