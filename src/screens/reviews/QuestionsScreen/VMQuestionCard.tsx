import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {Subject} from '@/components/Touchable/Subject';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {AuthorHeader} from '@/features/reviews/VMReviewCard/AuthorHeader';
import {VariationTags} from '@/features/reviews/VMReviewCard/VariationTags';
import {VoteRow} from '@/features/reviews/VMReviewCard/VoteRow';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import type {ProductQuestion} from '@/models/reviews';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatDate} from '@/utils/formatDate';

import {useQuestionVote} from './useQuestionVote';

interface VMQuestionCardProps {
  question: ProductQuestion;
  /** The signed-in customer. */
  userId: Id | undefined;
  /** Name of the variant that the question is about. */
  tags?: string[];
  onComment: () => void;
}

export function VMQuestionCard({question, userId, tags = [], onComment}: VMQuestionCardProps) {
  const {colors, roles} = useTheme();
  const {up, down, hasSameQuestion, markSameQuestion} = useQuestionVote(question, userId);
  const comments = question.children?.length ?? 0;

  return (
    <Subject value={question.body}>
      <CardFrame style={styles.card}>
        <AuthorHeader customer={question.customer} date={formatDate(question.date)} />
        <View style={[styles.divider, {backgroundColor: roles.divider}]} />
        <VariationTags tags={tags} />
        <Text variant="body">{question.body}</Text>
        <Touchable
          role="checkbox"
          label={t('product:questions:sameQuestion')}
          aria-checked={hasSameQuestion}
          disabled={hasSameQuestion}
          testID="Question/Same"
          style={styles.row}
          onPress={markSameQuestion}
        >
          <VMCheckbox isRound checked={hasSameQuestion} />
          <Text variant="body">{t('product:questions:sameQuestion')}</Text>
        </Touchable>
        <View style={[styles.divider, {backgroundColor: roles.divider}]} />
        <VoteRow question={t('product:questions:rateQuestion')} up={up} down={down} />
        {comments > 0 && (
          <Touchable
            label={`${t('product:addSeeComments')} (${comments})`}
            testID="Question/Comments"
            style={styles.row}
            onPress={onComment}
          >
            <VMIconFont name="comment" size={20} color={colors.primaryColor} />
            <Text variant="label" tone="primary">
              {t('product:addSeeComments')} ({comments})
            </Text>
          </Touchable>
        )}
      </CardFrame>
    </Subject>
  );
}

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, padding: DEFAULT_SIZE, paddingBottom: SMALL_SIZE},
  divider: {height: 1},
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, minHeight: 40},
});
