/** Truncates a number to the given decimals: 44.43789 to "44.4378". */
export const toFixedNumberWithoutRounding = (value: number | string, digits: number): string =>
  String(value).match(new RegExp(`^-?\\d+(?:\\.\\d{0,${digits}})?`))?.[0] ?? '';
