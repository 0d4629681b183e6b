// Modules run when they are first needed. These are needed before anybody names them: the first one reads the code of
// screens that open later, the second one keeps a phone's boot splash until something stands beneath it, and the third
// one has to hear the browser's Back before the navigation does.
import 'expo';
import '@/platform/bootSplash';
import '@/platform/hardwareBack';

import {AppRegistry, Platform} from 'react-native';

import {crashReporter} from '@/platform/crashReporter';

import {App} from './App';
import {setQuickActions} from './navigation/LinkingConfig';
import {setGlobalServices} from './start/setGlobalServices';
import {loadTextFonts} from './start/useTextFonts';

void loadTextFonts();
setQuickActions();
setGlobalServices();

AppRegistry.registerComponent('main', () => crashReporter.wrapRoot(App));
if (Platform.OS === 'web') {
  AppRegistry.runApplication('main', {rootTag: document.getElementById('root')});
}
