import type {ReactNode} from 'react';
import {
  type DimensionValue,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import {VMIconFont, type GlyphName} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {buttonCorners, leafCorners} from '@/theme/leafCorners';
import {darkThemeStyles, themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, EXTRA_LARGE_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

export interface VMButtonIcon {
  name?: GlyphName;
  color?: string;
  size?: number;
  hasIconOnly?: boolean;
  /** Only lays the button's container out in a row; the glyph always comes from the icon font. */
  type?: string;
}

export interface VMButtonProps {
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  width?: DimensionValue;
  /** The pair that sheets and bars along the bottom offer: one filled button, an outlined one beside it. */
  look?: 'filled' | 'outlined';
  /** "medium" is 48 points high: for bars along the bottom, sheets and notices. */
  size?: 'large' | 'medium';
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  icon?: VMButtonIcon;
  /** The test identifier; also what a screen reader speaks for a button without a text. */
  accessabilityLabel?: string;
  loadMore?: boolean;
  /** Square corners, for the buttons under an address card. */
  addressCardBtn?: boolean;
  activeOpacity?: number;
}

export function VMButton({
  children,
  onPress,
  disabled = false,
  width = '100%',
  look,
  size = 'large',
  buttonStyle,
  buttonTextStyle,
  disabledStyle,
  icon,
  accessabilityLabel = 'button',
  loadMore = false,
  addressCardBtn = false,
  activeOpacity = 0.2,
}: VMButtonProps) {
  const {colors, isDark} = useTheme();

  const disabledFill = isDark ? darkThemeStyles.disabledGray : themeStyles.disabledColor;
  const face = StyleSheet.flatten<ViewStyle>([
    styles.face,
    {backgroundColor: colors.primaryColor, borderColor: colors.primaryColor},
    look && {
      backgroundColor: look === 'filled' ? colors.secondaryColor : 'transparent',
      borderColor: colors.secondaryColor,
    },
    size === 'medium' && styles.mediumFace,
    addressCardBtn && styles.squareCorners,
    buttonStyle,
    disabled && {backgroundColor: disabledFill, borderColor: disabledFill},
    disabled && disabledStyle,
  ]);
  const isPlain = face.backgroundColor === face.borderColor;
  const showsLabel = !icon?.hasIconOnly;

  return (
    <View style={{width}}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={showsLabel && children ? undefined : accessabilityLabel}
        testID={accessabilityLabel}
        activeOpacity={activeOpacity}
        disabled={disabled}
        onPress={() => onPress?.()}
      >
        <View
          style={[
            styles.container,
            Boolean(icon?.name && icon.type) && styles.row,
            addressCardBtn && styles.squareCorners,
          ]}
        >
          <View style={[face, isPlain && styles.withoutBorder]}>
            {icon?.name && (
              <VMIconFont
                name={icon.name}
                size={icon.size ?? 23}
                color={disabled || !icon.color ? themeStyles.white : icon.color}
                style={showsLabel && styles.glyphBesideLabel}
              />
            )}
            {showsLabel && (
              <View style={styles.labelRow}>
                {loadMore && (
                  <VMIconFont
                    name="plus"
                    size={18}
                    color={themeStyles.primaryColor}
                    style={styles.loadMoreGlyph}
                  />
                )}
                <Text
                  style={[
                    styles.label,
                    disabled && {color: isDark ? darkThemeStyles.grayOnBlack : themeStyles.mediumGray},
                    (look || size === 'medium') && styles.smallLabel,
                    look && {color: look === 'filled' ? colors.textOverSecondary : colors.textColor},
                    buttonTextStyle,
                  ]}
                >
                  {children}
                </Text>
              </View>
            )}
          </View>
        </View>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    width: '100%',
    alignItems: 'center',
    overflow: 'hidden',
    ...leafCorners,
  },
  row: {flexDirection: 'row'},
  squareCorners: {borderBottomLeftRadius: 0, borderTopRightRadius: 0},
  face: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: DEFAULT_SIZE,
    paddingHorizontal: EXTRA_LARGE_SIZE,
    borderWidth: 1,
    ...leafCorners,
  },
  mediumFace: {height: 48, paddingVertical: 0, paddingHorizontal: SMALL_SIZE, ...buttonCorners},
  withoutBorder: {borderWidth: 0},
  glyphBesideLabel: {marginTop: 1, marginRight: 3},
  labelRow: {flexDirection: 'row', alignItems: 'center', flexShrink: 1},
  loadMoreGlyph: {top: 1, marginRight: 3},
  label: {flexShrink: 1, color: 'white', fontFamily: fonts.regularFont, fontSize: 20, textAlign: 'center'},
  smallLabel: {fontFamily: fonts.mediumBoldFont, fontSize: 14},
});
