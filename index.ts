import 'react-native-gesture-handler';

import {AppRegistry, Platform} from 'react-native';

import {Gallery} from './src/gallery/Gallery';

AppRegistry.registerComponent('main', () => Gallery);
if (Platform.OS === 'web') {
  AppRegistry.runApplication('main', {rootTag: document.getElementById('root')});
}
