import * as Clipboard from 'expo-clipboard';

/** Answers whether the text could be copied; a browser may refuse. */
export const copyText = (text: string): Promise<boolean> => Clipboard.setStringAsync(text).catch(() => false);
