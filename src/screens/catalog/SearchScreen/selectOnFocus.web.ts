import type {TextInputProps} from 'react-native';

/** At once: `selectTextOnFocus` waits a moment here, and on a busy page it would select letters typed meanwhile. */
export const selectOnFocus: TextInputProps = {
  onFocus: ({target}) => (target as unknown as HTMLInputElement).select(),
};
