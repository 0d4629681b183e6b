/*
 * Draws a full-width link button with a text and an arrow, and opens `link` through `openOffer`
 * when pressed. The result of `openOffer` is not used, as there is no sheet to close here, unlike
 * in `CampaignSheets`.
 */
import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {buttonCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {openOffer} from './openOffer';

/** Leads from a section of a campaign to the whole offer. */
export function SectionButton({buttonText, link}: {buttonText: string; link: string}) {
  const {colors, roles} = useTheme();
  return (
    <Touchable
      role="link"
      testID="Campaign/SectionButton"
      ignoresDoubleTap
      style={[styles.button, {backgroundColor: roles.surface}]}
      onPress={() => openOffer(link)}
    >
      <Text variant="label" style={styles.text}>
        {buttonText}
      </Text>
      <VMIconFont name="arrow-right" size={22} color={colors.callToAction} />
    </Touchable>
  );
}

/**
 * `minHeight` rather than a fixed height lets the button grow when its text wraps, and
 * `flexShrink` makes a long text give way so that the arrow keeps its room.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SMALL_SIZE,
    marginTop: DEFAULT_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
    ...buttonCorners,
  },
  text: {flexShrink: 1},
});
