// Modules are evaluated lazily, when they are first used. These must run at the start.
import 'expo'; // reads the code of screens that open later
import '@/platform/bootSplash'; // stays on a phone until something stands beneath it
import '@/platform/hardwareBack'; // has to hear the browser's Back before the navigation does
import '@/platform/mouseSwipe';

import {AppRegistry, Platform} from 'react-native';

import {crashReporter} from '@/platform/crashReporter';

import {App} from './App';
import {setQuickActions} from './navigation/LinkingConfig';
import {prefetchFirstScreen} from './start/prefetchFirstScreen';
import {setGlobalServices} from './start/setGlobalServices';
import {loadTextFonts} from './start/useTextFonts';

void loadTextFonts();
setQuickActions();
setGlobalServices();
prefetchFirstScreen();

AppRegistry.registerComponent('main', () => crashReporter.wrapRoot(App));
if (Platform.OS === 'web') {
  AppRegistry.runApplication('main', {rootTag: document.getElementById('root')});
}
