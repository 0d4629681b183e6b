/*
 * Builds the parameters that events share from the sign-in state, the place in the app and the
 * content group.
 */
import {isKeldaEdition} from '@/config/buildSettings';
import {capitalizeFirstLetter} from '@/utils/text';

/** The parameters that all events have. */
export type CommonEventParams = {
  environment: 'Keldaro' | 'Velmar';
  visitor_login_state: 'true' | 'false';
  interaction_location?: string;
  content_group?: string;
};

/**
 * An empty or missing location or group leaves its key out. "cart screen" becomes "Cart screen",
 * and "Checkout" becomes "checkout".
 */
export const buildCommonEventParams = (
  isSignedIn: boolean,
  location?: string | null,
  contentGroup?: string | null,
): CommonEventParams => ({
  environment: isKeldaEdition ? 'Keldaro' : 'Velmar',
  visitor_login_state: isSignedIn ? 'true' : 'false',
  ...(location && {interaction_location: capitalizeFirstLetter(location)}),
  ...(contentGroup && {content_group: contentGroup.toLowerCase()}),
});
