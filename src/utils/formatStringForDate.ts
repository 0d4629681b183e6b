/** Converts the backend's "2024-07-01 10:00" to ISO format. Its times are always in +02:00. */
export function formatStringForDate<Text extends string | null | undefined>(text: Text): Text | string {
  return text ? `${text.trim().replace(' ', 'T')}+02:00` : text;
}
