import {appBlocked} from './appBlocked';
import {basket} from './basket';
import {biometricScreen} from './biometricScreen';
import {blackFriday} from './blackFriday';
import {components} from './components';
import {currency} from './currency';
import {favourites} from './favourites';
import {filteringOptions} from './filteringOptions';
import {forceUpdate} from './forceUpdate';
import {general} from './general';
import {giftcard} from './giftcard';
import {guestUser} from './guestUser';
import {home} from './home';
import {login} from './login';
import {misc} from './misc';
import {myAccount} from './myAccount';
import {navigationBar} from './navigationBar';
import {newAccount} from './newAccount';
import {noInternetConnection} from './noInternetConnection';
import {notifications} from './notifications';
import {notificationsSettingsScreen} from './notificationsSettingsScreen';
import {passwordComplexityText} from './passwordComplexityText';
import {phoneValidation} from './phoneValidation';
import {product} from './product';
import {productCategories} from './productCategories';
import {products} from './products';
import {promotions} from './promotions';
import {qrScanner} from './qrScanner';
import {recoverPassword} from './recoverPassword';
import {register} from './register';
import {reserveToStore} from './reserveToStore';
import {resetPassword} from './resetPassword';
import {reviewAppStore} from './reviewAppStore';
import {saveProductForLater} from './saveProductForLater';
import {searchSuggestions} from './searchSuggestions';
import {servicesName} from './servicesName';
import {sortingOptions} from './sortingOptions';
import {staticPages} from './staticPages';
import {unsubscribedNewsletter} from './unsubscribedNewsletter';
import {vendor} from './vendor';

/** All texts agreed with the shop, by namespace. Some of them no screen shows. */
export const roTranslation = {
  staticPages,
  phoneValidation,
  basket,
  favourites,
  notifications,
  home,
  giftcard,
  login,
  myAccount,
  navigationBar,
  product,
  products,
  unsubscribedNewsletter,
  recoverPassword,
  resetPassword,
  register,
  searchSuggestions,
  productCategories,
  components,
  misc,
  servicesName,
  sortingOptions,
  filteringOptions,
  currency,
  promotions,
  noInternetConnection,
  appBlocked,
  newAccount,
  guestUser,
  blackFriday,
  qrScanner,
  reserveToStore,
  forceUpdate,
  vendor,
  general,
  biometricScreen,
  passwordComplexityText,
  reviewAppStore,
  notificationsSettingsScreen,
  saveProductForLater,
} as const;
