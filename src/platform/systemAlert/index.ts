import {Alert} from 'react-native';

/** A native alert with one button. */
export const systemAlert = (message: string) => Alert.alert(message);
