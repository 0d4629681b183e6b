import {AppRegistry, Platform, Text, TextInput} from 'react-native';

import {crashReporter} from '@/platform/crashReporter';

import {App} from './App';
import {setQuickActions} from './navigation/LinkingConfig';
import {setGlobalServices} from './start/setGlobalServices';

type WithDefaultProps = {defaultProps?: {allowFontScaling?: boolean}};

setQuickActions();
setGlobalServices();

// The layouts are drawn for one size of text, whatever the system's.
for (const component of [Text, TextInput] as WithDefaultProps[]) {
  component.defaultProps = {...component.defaultProps, allowFontScaling: false};
}

AppRegistry.registerComponent('main', () => crashReporter.wrapRoot(App));
if (Platform.OS === 'web') {
  AppRegistry.runApplication('main', {rootTag: document.getElementById('root')});
}
