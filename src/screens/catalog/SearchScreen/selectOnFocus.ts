import type {TextInputProps} from 'react-native';

/** Selects the field's text on focus, so that typing replaces it. */
export const selectOnFocus: TextInputProps = {selectTextOnFocus: true};
