/*
 * Draws a button with a text, an icon or both, and leaves presses, roles and labels to
 * `Touchable`. The props first become one flattened `face` style, from the base look through
 * `look`, `size` and the caller's styles to the disabled colours. That result then decides whether
 * a border is drawn. An outer view sets the width, and a container inside the `Touchable` clips
 * the face to the chosen corners.
 */
import type {ReactNode} from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont, type GlyphName} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {buttonCorners, leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, EXTRA_LARGE_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * The colour applies only while the button is enabled; without one, or when disabled, the icon is
 * white. `hasIconOnly` hides the text even if `name` is missing, which leaves the button empty.
 */
interface VMButtonIcon {
  name?: GlyphName;
  color?: string;
  size?: number;
  hasIconOnly?: boolean;
  /** Any value puts the icon and the text in a row. */
  type?: string;
}

export interface VMButtonProps {
  children?: ReactNode;
  /**
   * Called without the press event.
   */
  onPress?: () => void;
  disabled?: boolean;
  width?: DimensionValue;
  /** The two variants of dialogs and bottom bars. Without it the button is filled with the primary colour. */
  look?: 'filled' | 'outlined';
  /** "medium" is 48 points high: for bottom bars, sheets and dialogs. */
  size?: 'large' | 'medium';
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  icon?: VMButtonIcon;
  /** The test id. */
  accessabilityLabel?: string;
  /** What a screen reader says instead of the text: the action, in Romanian. */
  label?: string;
  /** For buttons that choose one of several values. */
  isPressed?: boolean;
  /**
   * Puts a plus sign before the text, so it has no effect on a button with an icon only.
   */
  loadMore?: boolean;
  /** Square corners, for the buttons below an address card. */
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
  label,
  isPressed,
  loadMore = false,
  addressCardBtn = false,
  activeOpacity = 0.2,
}: VMButtonProps) {
  const {colors, roles} = useTheme();
  const isMedium = size === 'medium';
  // `addressCardBtn` wins over `size`. The container gets these corners as well and clips its
  // content, so a larger radius in `buttonStyle` shows, but a smaller one is still cut to these.
  const corners = addressCardBtn ? styles.squareCorners : isMedium ? buttonCorners : leafCorners;
  const disabledColor = isMedium ? roles.disabled : roles.disabledPrimary;

  // Later entries win. The disabled colours follow `buttonStyle`, because a caller's own
  // background would otherwise hide that the button is disabled; `disabledStyle` can still change
  // them.
  const face = StyleSheet.flatten<ViewStyle>([
    styles.face,
    {backgroundColor: colors.primaryColor, borderColor: colors.primaryColor},
    look && {
      backgroundColor: look === 'filled' ? colors.secondaryColor : 'transparent',
      borderColor: colors.secondaryColor,
    },
    isMedium && styles.mediumFace,
    corners,
    buttonStyle,
    disabled && {backgroundColor: disabledColor, borderColor: disabledColor},
    disabled && disabledStyle,
  ]);
  // Compared after flattening, since `buttonStyle` may change either colour. A filled button has
  // the same colour twice and loses its border; an outlined one is transparent inside and keeps
  // it. A caller who changes only the background therefore gets a border in the old colour, and
  // has to set `borderColor` too to avoid it.
  const hasBorder = face.backgroundColor !== face.borderColor;
  const showsText = !icon?.hasIconOnly;

  // The disabled state goes before `look`, so both variants get the same muted text.
  // `buttonTextStyle` is applied after this colour and can replace it, also when disabled.
  const textColor = () => {
    if (disabled) {
      return isMedium ? roles.disabledText : roles.disabledPrimaryText;
    }
    return look === 'outlined' ? roles.text : look === 'filled' ? roles.textOnButton : 'white';
  };

  // A plain string child becomes the label, to which `Touchable` can add its subject. Other
  // children give no label unless `label` is passed.
  return (
    <View style={{width}}>
      <Touchable
        label={label ?? (typeof children === 'string' ? children : undefined)}
        isPressed={isPressed}
        testID={accessabilityLabel}
        activeOpacity={activeOpacity}
        disabled={disabled}
        // The card around it would cut the ring off.
        hasInnerFocusRing={addressCardBtn}
        onPress={() => onPress?.()}
      >
        <View style={[styles.container, Boolean(icon?.name && icon.type) && styles.row, corners]}>
          <View style={[face, !hasBorder && styles.withoutBorder]}>
            {icon?.name && (
              <VMIconFont
                name={icon.name}
                size={icon.size ?? 23}
                color={disabled || !icon.color ? themeStyles.white : icon.color}
                style={showsText && styles.iconBesideText}
              />
            )}
            {showsText && (
              <View style={styles.textRow}>
                {loadMore && (
                  <VMIconFont
                    name="plus"
                    size={18}
                    color={themeStyles.primaryColor}
                    style={styles.loadMoreIcon}
                  />
                )}
                <Text
                  style={[
                    styles.text,
                    (look || isMedium) && styles.smallText,
                    {color: textColor()},
                    buttonTextStyle,
                  ]}
                >
                  {children}
                </Text>
              </View>
            )}
          </View>
        </View>
      </Touchable>
    </View>
  );
}

/**
 * `mediumFace` follows `face` in the list and overrides its padding and border width.
 * `withoutBorder` is applied after the flattened style, so it also removes a `borderWidth` set by
 * the caller.
 */
const styles = StyleSheet.create({
  container: {width: '100%', alignItems: 'center', overflow: 'hidden'},
  row: {flexDirection: 'row'},
  squareCorners: {borderRadius: 0},
  face: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: DEFAULT_SIZE,
    paddingHorizontal: EXTRA_LARGE_SIZE,
    borderWidth: 1,
  },
  // A text that needs two lines makes the button higher.
  mediumFace: {minHeight: 48, paddingVertical: 6, paddingHorizontal: SMALL_SIZE, borderWidth: 1.5},
  withoutBorder: {borderWidth: 0},
  iconBesideText: {marginTop: 1, marginRight: 3},
  textRow: {flexDirection: 'row', alignItems: 'center', flexShrink: 1},
  loadMoreIcon: {top: 1, marginRight: 3},
  text: {flexShrink: 1, fontFamily: fonts.regularFont, fontSize: 20, textAlign: 'center'},
  smallText: {fontFamily: fonts.mediumBoldFont, fontSize: 14, lineHeight: 18},
});
