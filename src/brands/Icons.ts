/*
 * Gathers the drawings of both brands into one table per brand and picks the table of the running
 * edition once, when the module loads. The Velmar table sets the list of names. The Kelda table
 * starts as a copy of it and replaces some pictures, so a name without a Kelda picture falls back
 * to the Velmar one.
 */
import {isKeldaEdition} from '@/config/buildSettings';

import type {Drawing} from './drawing';
import * as keldaIllustrations from './kelda/assets/images/illustrations';
import {Logo as KeldaLogo} from './kelda/assets/images/logo';
import * as keldaNavigationSymbols from './kelda/assets/images/navigationSymbols';
import * as accountSymbols from './velmar/assets/images/accountSymbols';
import {BlackFridayLabel, BlackFridayListingLabel} from './velmar/assets/images/campaignLabels';
import * as cartSymbols from './velmar/assets/images/cartSymbols';
import * as emptyStates from './velmar/assets/images/emptyStates';
import * as energyClasses from './velmar/assets/images/energyClasses';
import * as instalmentBadges from './velmar/assets/images/instalmentBadges';
import {LocationHeart} from './velmar/assets/images/LocationHeart';
import {Logo, LogoDark, LogoMapPin} from './velmar/assets/images/logo';
import * as maintenance from './velmar/assets/images/maintenance';
import * as navigationSymbols from './velmar/assets/images/navigationSymbols';
import * as outcomes from './velmar/assets/images/outcomes';
import * as placeholders from './velmar/assets/images/placeholders';
import * as productSymbols from './velmar/assets/images/productSymbols';
import * as serviceTiles from './velmar/assets/images/serviceTiles';
import * as toastSymbols from './velmar/assets/images/toastSymbols';
import * as welcome from './velmar/assets/images/welcome';

/**
 * The modules are spread whole, so each of their exports becomes an icon under its export name. If
 * two of them share a name, the later spread wins.
 */
export const VelmarIcons = {
  Logo,
  LogoDark,
  LogoMapPin,
  LocationHeart,
  BlackFridayLabel,
  BlackFridayListingLabel,
  ...navigationSymbols,
  ...toastSymbols,
  ...productSymbols,
  ...cartSymbols,
  ...accountSymbols,
  ...serviceTiles,
  ...energyClasses,
  ...instalmentBadges,
  ...placeholders,
  ...emptyStates,
  ...outcomes,
  ...welcome,
  ...maintenance,
  // The maintenance screen chooses between the brands' pictures itself, so both stand in either table.
  MaintenanceKelda: keldaIllustrations.MaintenanceKelda,
  BlackFridayKelda: keldaIllustrations.BlackFridayKelda,
} satisfies Record<string, Drawing>;

/**
 * Taken from the table itself, which is why it uses satisfies: a Record annotation would widen the
 * keys to string.
 */
export type IconName = keyof typeof VelmarIcons;

/**
 * Order matters, as later entries replace earlier ones. A misspelt export in a Kelda module would
 * still compile, because spreads aren't checked for surplus keys, and the Velmar picture would
 * stay. EmptyFavorite is set by hand because the Kelda illustrations have no export of that name.
 */
export const KeldaIcons: Record<IconName, Drawing> = {
  ...VelmarIcons,
  ...keldaNavigationSymbols,
  ...keldaIllustrations,
  Logo: KeldaLogo,
  LogoDark: KeldaLogo,
  EmptyFavorite: keldaIllustrations.Empty,
};

/** The running edition's drawings. */
export const Icons: Record<IconName, Drawing> = {...(isKeldaEdition ? KeldaIcons : VelmarIcons)};
