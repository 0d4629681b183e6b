import {StyleSheet} from 'react-native';

import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** Heading of a part of the product page, with how much there is of it: "(3 recenzii)". */
export const ReviewsSectionTitle = ({title, count}: {title: string; count: string}) => (
  <Text variant="title" accessibilityRole="header" style={styles.title}>
    {title} <Text variant="body">{count}</Text>
  </Text>
);

const styles = StyleSheet.create({title: {marginBottom: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE}});
