/*
 * Starts the gallery in the page's root element, with Gallery itself as the root and no providers
 * around it.
 */
import {AppRegistry} from 'react-native';

import {setGlobalServices} from '@/app/start/setGlobalServices';
import {bootSplash} from '@/platform/bootSplash';

import {Gallery} from './Gallery';

setGlobalServices();
bootSplash.hide();
AppRegistry.registerComponent('gallery', () => Gallery);
AppRegistry.runApplication('gallery', {rootTag: document.getElementById('root')});
