import {useEffect, useId, useRef, useState, type ReactNode, type Ref} from 'react';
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
import {getTestIdAccessibilityLabel} from '@/utils/testIds';

const AUTO_FOCUS_DELAY = 150;

/** Only iOS knows the content types; Android and browsers fill fields in by these names. */
const AUTOFILL_NAMES: Partial<Record<string, TextInputProps['autoComplete']>> = {
  password: 'current-password',
  newPassword: 'new-password',
  emailAddress: 'email',
};

const endEditing = () => undefined;

export interface TextFieldProps extends Omit<
  TextInputProps,
  'onChange' | 'onFocus' | 'onBlur' | 'placeholder' | 'style'
> {
  ref?: Ref<TextInput>;
  labelText?: string;
  labelStyle?: StyleProp<TextStyle>;
  labelExtraInfo?: ReactNode;
  required?: boolean;
  subtitle?: string;
  placeholderText?: string;
  value?: string;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  password?: boolean;
  disabled?: boolean;
  /** Drawn at the start of the field row, before the input. */
  leading?: ReactNode;
  /** Drawn at the end of the field row, after the input. */
  icon?: ReactNode;
  hasError?: boolean;
  errorMessage?: string;
  displayErrorAlways?: boolean;
  errorTestId?: string;
  information?: string;
  activeColor?: ColorValue;
  highlightInputOnActive?: boolean;
  /** Suffix that follows the typed text, for amounts typed into a centred input. */
  permanentPlaceholder?: string;
  containerStyle?: StyleProp<ViewStyle>;
  fieldContainerStyle?: StyleProp<ViewStyle>;
  customStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** Forms in a bottom sheet say so; the sheet keeps each of its fields above the keyboard. */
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
  const {colors, isDark} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  const [isFocused, setIsFocused] = useState(false);
  const ownInput = useRef<TextInput>(null);
  const id = useId();

  // A field whose input the caller holds is focused by the caller alone.
  useEffect(() => {
    if (!autoFocus) {
      return;
    }
    const timer = setTimeout(() => ownInput.current?.focus(), AUTO_FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [autoFocus]);

  const focusColor = activeColor ?? colors.secondaryColor;
  const highlight = isFocused && highlightInputOnActive && {color: focusColor, fontFamily: fonts.boldFont};
  const quietColor = isDark ? colors.disabledGray : undefined;
  const text = value || '';
  const showsError = (hasError && !!errorMessage) || displayErrorAlways;

  // Only browsers know these; a phone speaks the label itself.
  const ariaProps = {
    'aria-invalid': hasError,
    'aria-required': required,
    'aria-describedby': showsError ? `${id}-error` : information ? `${id}-information` : undefined,
  };

  return (
    <View style={[styles.container, containerStyle]}>
      {labelText !== '' && (
        <View style={styles.labelRow}>
          <Text style={[styles.label, {color: colors.textColor}, labelStyle]}>
            {labelText}
            {labelExtraInfo}
            {required && <Text style={{color: colors.primaryColor}}>*</Text>}
          </Text>
          {!!subtitle && (
            <Text variant="caption" style={[styles.subtitle, {color: quietColor ?? colors.unselectedGray}]}>
              {subtitle}
            </Text>
          )}
        </View>
      )}
      <View
        style={[
          styles.field,
          {
            backgroundColor: isDark ? colors.inputBackground : colors.white,
            borderColor: isDark ? colors.inputBackground : colors.borderColor,
          },
          fieldContainerStyle,
          hasError && {borderColor: colors.primaryColor},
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
          // Where the return key has nothing to do, a browser begins a new line with it.
          onSubmitEditing={endEditing}
          onChangeText={onChange}
          keyboardAppearance={isDark ? 'dark' : 'default'}
          placeholderTextColor={colors.searchInput}
          secureTextEntry={password}
          editable={!disabled}
          testID={testID || undefined}
          accessibilityLabel={labelText || placeholderText || getTestIdAccessibilityLabel(testID)}
          {...ariaProps}
          {...inputProps}
          ref={ref ?? ownInput}
          value={text}
          placeholder={placeholderText}
          maxLength={maxLength}
          onFocus={() => {
            setIsFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            setIsFocused(false);
            onBlur?.();
          }}
          style={[styles.input, {color: colors.textColor}, inputStyle, highlight]}
        />
        {!!icon && <View style={styles.trailing}>{icon}</View>}
        {permanentPlaceholder !== '' && (
          <Text
            style={[
              styles.suffix,
              {color: colors.textColor, left: windowWidth / 2 - 25 + 4 * text.length},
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
          style={[styles.note, {color: quietColor ?? colors.subtitleDarker}]}
        >
          {information}
        </Text>
      )}
      {showsError && (
        <Text
          variant="caption"
          tone="primary"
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

const styles = StyleSheet.create({
  container: {marginBottom: DEFAULT_SIZE},
  labelRow: {flexDirection: 'row', alignItems: 'baseline', marginBottom: 6},
  label: {flexShrink: 1, fontFamily: fonts.boldFont, fontSize: 14, lineHeight: 18},
  subtitle: {marginLeft: 6},
  field: {flexDirection: 'row', alignItems: 'center', borderWidth: 1, ...leafCorners},
  // The border of the row shows the focus, so the browser's own frame around the input goes.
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
