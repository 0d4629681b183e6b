/** One number in all its forms: "0722 123 456", "+40722123456", "0040722123456". */
export const localNumber = (telephone: string) => telephone.replace(/[^\d+]/g, '').replace(/^(\+|00)40/, '0');

export const isTelephone = (text: string) => /^\+?\d{9,19}$/.test(localNumber(text));
