import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';

/** The text with every word that holds a digit in bold: prices, sizes, years. */
export const boldedDigits = (text: string) =>
  text.split(' ').map((word, index) => (
    <Text key={index} style={/\d/.test(word) && {fontFamily: fonts.mediumBoldFont}}>
      {word}{' '}
    </Text>
  ));
