import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {VoteRow} from '@/features/reviews/VMReviewCard/VoteRow';
import {t} from '@/i18n';
import type {QuestionComment} from '@/models/reviews';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatDate} from '@/utils/formatDate';

import {useCommentVote} from './useCommentVote';

interface VMCommentCardProps {
  comment: QuestionComment;
  /** Closes the sheet with the comments. */
  onClose: () => void;
}

export function VMCommentCard({comment, onClose}: VMCommentCardProps) {
  const {isDark, roles} = useTheme();
  const votes = useCommentVote(comment, onClose);
  return (
    <CardFrame style={[styles.card, !isDark && {backgroundColor: roles.page}]}>
      <View>
        <Text variant="label">{comment.customer.name}</Text>
        <Text variant="caption" tone="muted">
          {formatDate(comment.date)}
        </Text>
      </View>
      <Text variant="body">{comment.body}</Text>
      <View style={[styles.divider, {backgroundColor: roles.divider}]} />
      <VoteRow question={t('product:helpfull')} {...votes} />
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, padding: DEFAULT_SIZE, paddingBottom: 4},
  divider: {height: 1},
});
