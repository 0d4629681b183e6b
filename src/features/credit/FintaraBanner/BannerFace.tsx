/*
 * Draws the credit banner: a background picture, the texts over it and, if it can be pressed, a
 * pill that says "Detalii". The presence of onPress decides the pill, the width of the texts and
 * whether a Touchable wraps the whole. It holds no state; texts and handler come from the caller.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {Touchable} from '@/components/Touchable/Touchable';
import {Picture} from '@/platform/picture';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface BannerFaceProps {
  /**
   * May be empty, as productTitle returns '' without a price; then no title line is rendered and
   * the subtitle stands alone.
   */
  title: string;
  subtitle: string;
  /** Without it the banner can't be pressed. */
  onPress?: () => void;
  /**
   * Applied after the banner's own style, so it can override the margins and the padding.
   */
  style?: StyleProp<ViewStyle>;
}

export function BannerFace({title, subtitle, onPress, style}: BannerFaceProps) {
  // Built once for both cases, so that the pressable and the plain banner can't drift apart. The
  // picture comes first and fills the banner, which puts it beneath the texts.
  const face = (
    <View style={[styles.banner, style]}>
      <Picture
        source={iconsNames.fintaraBanner as number}
        accessibilityLabel=""
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.texts, !onPress && styles.wideTexts]}>
        {!!title && (
          <Text variant="label" style={styles.text}>
            {title}
          </Text>
        )}
        <Text variant="body" style={styles.text}>
          {subtitle}
        </Text>
      </View>
      {onPress && (
        <View style={styles.pill}>
          <Text variant="captionLabel" style={styles.pillText}>
            Detalii
          </Text>
        </View>
      )}
    </View>
  );
  return onPress ? (
    <Touchable testID="Credit/Open" onPress={onPress}>
      {face}
    </Touchable>
  ) : (
    face
  );
}

/**
 * The overflow setting clips the picture to the leaf corners. wideTexts keeps a tenth free on the
 * right when there is no pill to limit the texts.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: 90,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    overflow: 'hidden',
    marginHorizontal: DEFAULT_SIZE,
    padding: DEFAULT_SIZE,
    // The background picture's colour, so that the white text is readable while the picture loads.
    backgroundColor: '#123C7A',
    ...leafCorners,
  },
  texts: {flex: 1, gap: 4},
  wideTexts: {paddingRight: '10%'},
  text: {color: themeStyles.white},
  pill: {
    height: 31,
    justifyContent: 'center',
    paddingHorizontal: SMALL_SIZE,
    borderRadius: 16,
    backgroundColor: themeStyles.white,
  },
  pillText: {color: themeStyles.black},
});
