import {replaceDiacritics} from '@/utils/text';

const comparable = (text: string) => replaceDiacritics(text).toLowerCase();

/** Whether the text holds what was typed, whatever the letter case and the diacritics of either. */
export const holdsText = (text: string, typed: string) => comparable(text).includes(comparable(typed));
