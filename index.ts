import 'react-native-gesture-handler';

import {Platform} from 'react-native';

const hasGallery = __DEV__ || process.env.EXPO_PUBLIC_GALLERY === 'true';

if (hasGallery && Platform.OS === 'web' && window.location.pathname.startsWith('/gallery')) {
  require('./src/gallery/registerGallery');
} else {
  require('./src/app/registerApp');
}
