/** The number's text, cut after so many decimals: "44.4378" of 44.43789. */
export const toFixedNumberWithoutRounding = (value: number | string, digits: number): string =>
  String(value).match(new RegExp(`^-?\\d+(?:\\.\\d{0,${digits}})?`))?.[0] ?? '';
