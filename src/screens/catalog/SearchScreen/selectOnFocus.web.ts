import type {TextInputProps} from 'react-native';

/** React Native for Web delays `selectTextOnFocus`, which would then also select letters that were typed meanwhile. */
export const selectOnFocus: TextInputProps = {
  onFocus: ({target}) => (target as unknown as HTMLInputElement).select(),
};
