import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {t} from '@/i18n';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {activeOpacity, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface FixedFilterHeaderTextProps {
  text?: string;
  /** Clears the filters, or asks about it first. */
  onShowModal?: () => void;
  hideDeleteButton?: boolean;
  /** The title of one group's options. */
  fromSubCategory?: boolean;
}

/** Title of a filter screen or sheet, with the link that clears its filters. */
export function FixedFilterHeaderText({
  text,
  onShowModal,
  hideDeleteButton = false,
  fromSubCategory = false,
}: FixedFilterHeaderTextProps) {
  const {colors} = useTheme();
  return (
    <View style={[styles.row, fromSubCategory ? styles.aboveOptions : styles.belowEdge]}>
      <Text role="heading" numberOfLines={2} style={[styles.title, {color: colors.textColor}]}>
        {text}
      </Text>
      {!hideDeleteButton && (
        <TouchableOpacity
          accessibilityRole="button"
          testID={fromSubCategory ? 'Filters/DeleteGroup' : 'Filters/Delete'}
          activeOpacity={activeOpacity}
          {...linkArea}
          onPress={() => onShowModal?.()}
        >
          <Text style={[styles.link, {color: colors.primaryColor}]}>{t('misc:deleteFilters')}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const linkArea = touchArea({top: 5, bottom: 5, left: 20, right: 20});

const styles = StyleSheet.create({
  row: {
    // As high with the link as without it, so that nothing below moves when it comes.
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SMALL_SIZE,
    marginHorizontal: MEDIUM_SIZE,
  },
  belowEdge: {marginTop: 12},
  aboveOptions: {marginBottom: SMALL_SIZE},
  title: {flexShrink: 1, fontFamily: fonts.boldFont, fontSize: 18, lineHeight: 24},
  link: {fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 20},
});
