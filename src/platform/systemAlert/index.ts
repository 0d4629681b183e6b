import {Alert} from 'react-native';

/** One message of the system's own, with a button that acknowledges it. */
export const systemAlert = (message: string) => Alert.alert(message);
