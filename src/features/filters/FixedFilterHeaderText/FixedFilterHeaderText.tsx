import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {t} from '@/i18n';
import {touchArea} from '@/platform/touchArea';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface FixedFilterHeaderTextProps {
  text?: string;
  /** Clears the filters or asks for confirmation. */
  onShowModal?: () => void;
  hideDeleteButton?: boolean;
  /** For the sheet with the options of one group. */
  fromSubCategory?: boolean;
}

/** Title of a filter screen or sheet, with a button that clears the filters. */
export function FixedFilterHeaderText({
  text,
  onShowModal,
  hideDeleteButton = false,
  fromSubCategory = false,
}: FixedFilterHeaderTextProps) {
  return (
    <View style={[styles.row, fromSubCategory ? styles.aboveOptions : styles.atTop]}>
      <Text variant="title" role="heading" numberOfLines={2} style={styles.title}>
        {text}
      </Text>
      {!hideDeleteButton && (
        <Touchable
          testID={fromSubCategory ? 'Filters/DeleteGroup' : 'Filters/Delete'}
          {...linkArea}
          onPress={() => onShowModal?.()}
        >
          <Text variant="body" tone="primary">
            {t('misc:deleteFilters')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const linkArea = touchArea({top: 5, bottom: 5, left: 20, right: 20});

const styles = StyleSheet.create({
  row: {
    // The height of the button, so that nothing moves when it appears.
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SMALL_SIZE,
    marginHorizontal: MEDIUM_SIZE,
  },
  atTop: {marginTop: 12},
  aboveOptions: {marginBottom: SMALL_SIZE},
  title: {flexShrink: 1},
});
