import {TextLink} from '@/components/TextLink/TextLink';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** The title, which customers can change with the rest of a review of their own. */
export function ReviewTitle({title = '', onEdit}: {title?: string; onEdit?: () => void}) {
  const {colors} = useTheme();
  return title || onEdit ? (
    <Text variant="heading">
      {title}
      {onEdit && (
        <TextLink testID="Review/Edit" style={{color: colors.primaryColor}} onPress={onEdit}>
          {' '}
          (editeaza recenzia)
        </TextLink>
      )}
    </Text>
  ) : null;
}
