// What screens need to load their code, and what phones lack of the web's functions, must stand before all else.
import 'expo';

import {Platform} from 'react-native';

// A browser build for checks can hold a page of its own: the component gallery, or the benchmark's bare page.
const page = process.env.EXPO_PUBLIC_PAGE ?? (__DEV__ ? 'gallery' : undefined);

if (page === 'bare') {
  require('./tests/bench/barePage');
} else if (page === 'gallery' && Platform.OS === 'web' && window.location.pathname.startsWith('/gallery')) {
  require('./src/gallery/registerGallery');
} else {
  require('./src/app/registerApp');
}
