import type {TextInputProps} from 'react-native';

/** For a field whose text gives way to the first letter typed. */
export const selectOnFocus: TextInputProps = {selectTextOnFocus: true};
