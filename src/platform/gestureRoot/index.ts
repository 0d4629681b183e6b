/** What gestures need above themselves on a phone. */
export {GestureHandlerRootView as GestureRoot} from 'react-native-gesture-handler';
