import {StyleSheet, View} from 'react-native';

import {t} from '@/i18n';
import type {ProductReview} from '@/models/reviews';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** Whether the review is published. */
export function StatusBadge({status}: Pick<ProductReview, 'status'>) {
  const {colors} = useTheme();
  const looks = {
    waiting: {
      text: t('myAccount:myReviews:reviewCard:status:1'),
      background: colors.yellow_1,
      color: 'black',
    },
    approved: {
      text: t('myAccount:myReviews:reviewCard:status:0'),
      background: colors.green_1,
      color: 'white',
    },
    rejected: {
      text: t('myAccount:myReviews:reviewCard:status:2'),
      background: colors.primaryColor,
      color: 'white',
    },
  };
  const look = status === 0 ? looks.waiting : status === 2 ? looks.rejected : looks.approved;
  return (
    <View style={[styles.badge, {backgroundColor: look.background}]}>
      <Text variant="captionLabel" style={{color: look.color}}>
        {look.text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {height: 20, justifyContent: 'center', paddingHorizontal: 8, borderRadius: 4},
});
