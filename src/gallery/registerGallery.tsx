/*
 * Starts the gallery in the page's root element, wrapped in the app's providers and with a host
 * for toasts.
 */
import {AppRegistry} from 'react-native';

import {AppProviders} from '@/app/AppProviders';
import {setGlobalServices} from '@/app/start/setGlobalServices';
import {useTextFonts} from '@/app/start/useTextFonts';
import {ToastHost} from '@/components/Toast/ToastHost';
import {bootSplash} from '@/platform/bootSplash';
import {store} from '@/state/store';

import {Gallery} from './Gallery';

function GalleryRoot() {
  // Renders nothing until the hook reports the fonts as ready.
  if (!useTextFonts()) {
    return null;
  }
  return (
    <AppProviders store={store}>
      <Gallery />
      <ToastHost />
    </AppProviders>
  );
}

// Comes before runApplication, which starts the first render.
setGlobalServices();
bootSplash.hide();
AppRegistry.registerComponent('gallery', () => GalleryRoot);
AppRegistry.runApplication('gallery', {rootTag: document.getElementById('root')});
