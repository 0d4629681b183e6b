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
