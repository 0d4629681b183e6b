import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {t} from '@/i18n';
import type {ProductQuestion} from '@/models/reviews';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {VMCommentCard} from './VMCommentCard';

interface VMCommentsPopupProps {
  question: ProductQuestion;
  onClose: () => void;
}

/** The answers to a question. */
export function VMCommentsPopup({question: {children: comments = []}, onClose}: VMCommentsPopupProps) {
  const {height} = useWindowDimensions();
  return (
    <View>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {t('product:comments')}{' '}
        <Text variant="body">
          (
          {comments.length === 1
            ? t('product:singleComment')
            : t('product:numberOfComments', {numberOfComments: comments.length})}
          )
        </Text>
      </Text>
      <ScrollView
        style={{maxHeight: height - 220}}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.comments}
      >
        {comments.map(comment => (
          <VMCommentCard key={comment._id} comment={comment} onClose={onClose} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {marginHorizontal: DEFAULT_SIZE, marginVertical: SMALL_SIZE},
  comments: {gap: DEFAULT_SIZE, paddingHorizontal: DEFAULT_SIZE, paddingBottom: MEDIUM_SIZE},
});
