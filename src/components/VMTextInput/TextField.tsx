/*
 * Draws a labelled text input with its border, surrounding content and the notes below it. The
 * value belongs to the caller: typing calls `onChange`, and the new text appears once it comes
 * back as `value`. Only the focus is kept here, to colour the border and optionally the text.
 * Remaining props go to the input after the defaults and can replace them, but not the value, the
 * focus handlers or the style, which are set last.
 */
import {useId, useState, type ReactNode, type Ref} from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {TextInput} from '@/theme/TextInput';
import {useTheme} from '@/theme/useTheme';

import {useAutoFocus} from './useAutoFocus';

/** `textContentType` works on iOS only. This is the same for Android and browsers. */
const AUTOFILL_NAMES: Partial<Record<string, TextInputProps['autoComplete']>> = {
  password: 'current-password',
  newPassword: 'new-password',
  emailAddress: 'email',
};

/**
 * Deliberately empty. An `onSubmitEditing` from the caller replaces it, because the caller's props
 * are spread later.
 */
const endEditing = () => undefined;

/**
 * The omitted props return below in simpler forms: the callbacks get the text or nothing instead
 * of a native event, and the styles are split by the part they apply to.
 */
export interface TextFieldProps extends Omit<
  TextInputProps,
  'onChange' | 'onFocus' | 'onBlur' | 'placeholder' | 'style'
> {
  ref?: Ref<TextInput>;
  labelText?: string;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Drawn inside the label's text, between the label and the star. Without `labelText` the row is
   * missing, and this, the star and the subtitle with it.
   */
  labelExtraInfo?: ReactNode;
  required?: boolean;
  subtitle?: string;
  placeholderText?: string;
  value?: string;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /**
   * Hides the typed characters, but doesn't choose what is offered for autofill. That depends on
   * `textContentType`, whose default has no entry in `AUTOFILL_NAMES`.
   */
  password?: boolean;
  disabled?: boolean;
  /** Before the input, inside the border. */
  leading?: ReactNode;
  /** After the input, inside the border. */
  icon?: ReactNode;
  /**
   * Colours the border and marks the input invalid. The text below needs `errorMessage` as well.
   */
  hasError?: boolean;
  errorMessage?: string;
  /**
   * Keeps the error line even without an error. It has a minimum height, so the fields below don't
   * jump when a message appears.
   */
  displayErrorAlways?: boolean;
  errorTestId?: string;
  information?: string;
  activeColor?: ColorValue;
  highlightInputOnActive?: boolean;
  /** A suffix after the typed text, such as the currency. Needs a centred input. */
  permanentPlaceholder?: string;
  containerStyle?: StyleProp<ViewStyle>;
  fieldContainerStyle?: StyleProp<ViewStyle>;
  customStyle?: StyleProp<ViewStyle>;
  /**
   * Yields to the focus highlight, which is applied after it.
   */
  inputStyle?: StyleProp<TextStyle>;
  /** Has no effect: sheets keep all their fields above the keyboard. */
  bottomSheetContainer?: boolean;
}

export function TextField({
  ref,
  labelText = '',
  labelStyle,
  labelExtraInfo,
  required = false,
  subtitle,
  placeholderText = '',
  value,
  onChange,
  onFocus,
  onBlur,
  password = false,
  disabled = false,
  autoFocus = false,
  maxLength,
  leading,
  icon,
  hasError = false,
  errorMessage,
  displayErrorAlways = false,
  errorTestId = 'InputError',
  information,
  activeColor,
  highlightInputOnActive = false,
  permanentPlaceholder = '',
  containerStyle,
  fieldContainerStyle,
  customStyle,
  inputStyle,
  bottomSheetContainer: _bottomSheetContainer,
  textContentType = 'oneTimeCode',
  testID = '',
  ...inputProps
}: TextFieldProps) {
  const {colors, isDark, roles} = useTheme();
  // Positions the suffix for a centred input. In a window 400 wide, a text of three characters
  // puts it at 200 - 25 + 12 = 187. A character adds only 4, because centred text grows to both
  // sides.
  const {width: windowWidth} = useWindowDimensions();
  const [isFocused, setIsFocused] = useState(false);
  // With a `ref` of the caller, the caller sets the focus.
  const ownInput = useAutoFocus(autoFocus);
  // Links the input to its notes through their ids, which have to differ between fields on the
  // same page.
  const id = useId();

  const focusColor = activeColor ?? colors.secondaryColor;
  // False when not focused or not requested, which style arrays ignore. The suffix gets it too, so
  // that it matches the typed text.
  const highlight = isFocused && highlightInputOnActive && {color: focusColor, fontFamily: fonts.boldFont};
  // Never undefined, so the input stays controlled and an emptied value clears it.
  const text = value || '';
  // `hasError` with an empty message shows no line. When both notes are visible, the input is
  // described by the error and not by the information.
  const showsError = (hasError && !!errorMessage) || displayErrorAlways;

  // React Native doesn't know these props; browsers do.
  const ariaProps = {
    'aria-invalid': hasError,
    'aria-required': required,
    'aria-describedby': showsError ? `${id}-error` : information ? `${id}-information` : undefined,
  };

  // The order of the field's styles sets the border colour: an error overrides the normal colour
  // and `fieldContainerStyle`, focus overrides the error, and `customStyle` overrides them all. An
  // invalid field therefore looks focused while it is being edited.
  return (
    <View style={[styles.container, containerStyle]}>
      {labelText !== '' && (
        <View style={styles.labelRow}>
          <Text style={[styles.label, {color: roles.text}, labelStyle]}>
            {labelText}
            {labelExtraInfo}
            {required && <Text style={{color: colors.primaryColor}}>*</Text>}
          </Text>
          {!!subtitle && (
            <Text variant="caption" style={[styles.subtitle, {color: roles.faintText}]}>
              {subtitle}
            </Text>
          )}
        </View>
      )}
      <View
        style={[
          styles.field,
          {
            backgroundColor: roles.field,
            borderColor: roles.fieldBorder,
          },
          fieldContainerStyle,
          hasError && {borderColor: roles.error},
          isFocused && {borderColor: focusColor},
          customStyle,
        ]}
      >
        {leading}
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="default"
          textContentType={textContentType}
          autoComplete={AUTOFILL_NAMES[textContentType]}
          returnKeyType="done"
          blurOnSubmit
          // Without a handler, Enter inserts a line break in browsers.
          onSubmitEditing={endEditing}
          onChangeText={onChange}
          keyboardAppearance={isDark ? 'dark' : 'default'}
          placeholderTextColor={roles.placeholder}
          secureTextEntry={password}
          editable={!disabled}
          testID={testID || undefined}
          accessibilityLabel={labelText || placeholderText || undefined}
          {...ariaProps}
          {...inputProps}
          ref={ref ?? ownInput}
          value={text}
          placeholder={placeholderText}
          maxLength={maxLength}
          onFocus={() => {
            // The own state is updated in addition to the caller's handler, which is why `onFocus`
            // isn't passed on directly.
            setIsFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            // Takes back the focus colours, so an error border becomes visible again.
            setIsFocused(false);
            onBlur?.();
          }}
          style={[styles.input, {color: roles.text}, inputStyle, highlight]}
        />
        {!!icon && <View style={styles.trailing}>{icon}</View>}
        {permanentPlaceholder !== '' && (
          <Text
            style={[
              styles.suffix,
              {color: roles.text, left: windowWidth / 2 - 25 + 4 * text.length},
              highlight,
            ]}
          >
            {permanentPlaceholder}
          </Text>
        )}
      </View>
      {!!information && (
        <Text
          variant="caption"
          nativeID={`${id}-information`}
          style={[styles.note, {color: roles.mutedText}]}
        >
          {information}
        </Text>
      )}
      {showsError && (
        <Text
          variant="caption"
          tone="error"
          nativeID={`${id}-error`}
          testID={errorTestId}
          accessibilityLiveRegion="polite"
          style={styles.note}
        >
          {errorMessage}
        </Text>
      )}
    </View>
  );
}

/**
 * `minWidth: 0` lets the input shrink in browsers, where it would otherwise push the icon out of
 * the row. The suffix lies over the input and ignores touches, so a tap on it still reaches the
 * text.
 */
const styles = StyleSheet.create({
  container: {marginBottom: DEFAULT_SIZE},
  labelRow: {flexDirection: 'row', alignItems: 'baseline', marginBottom: 6},
  label: {flexShrink: 1, fontFamily: fonts.boldFont, fontSize: 14, lineHeight: 18},
  subtitle: {marginLeft: 6},
  field: {flexDirection: 'row', alignItems: 'center', borderWidth: 1, ...leafCorners},
  // The border shows the focus, so the browser's focus ring is turned off.
  input: {
    flex: 1,
    minWidth: 0,
    height: 48,
    paddingVertical: 0,
    paddingHorizontal: 12,
    fontFamily: fonts.regularFont,
    fontSize: 14,
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...leafCorners,
  },
  trailing: {paddingRight: 10},
  suffix: {
    position: 'absolute',
    pointerEvents: 'none',
    fontFamily: fonts.mediumBoldFont,
    fontSize: 14,
  },
  note: {marginTop: 4, minHeight: 16},
});
