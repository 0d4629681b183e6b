/** In a browser gestures need nothing above themselves, and their code can wait until something has one. */
export {View as GestureRoot} from 'react-native';
