import {StyleSheet} from 'react-native';

import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** A heading above a group of cards. */
export const CheckoutHeading = ({children}: {children: string}) => (
  <Text variant="title" accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({heading: {marginHorizontal: DEFAULT_SIZE}});
