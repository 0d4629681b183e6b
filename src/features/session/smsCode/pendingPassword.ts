import type {Id} from '@/models/common';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';

import type {PendingSignIn} from './useCodeStage';

// Not passed as a route parameter, because these end up in the browser's history and in reports.
let pending: {requestId: Id; password: string} | undefined;

/** The password of the sign-in that requires this code. */
export const pendingPassword = (requestId: Id | undefined) =>
  pending?.requestId === requestId ? pending?.password : undefined;

/** Opens the sign-in where it asks for the SMS code, after a quick sign-in that the backend has answered with one. */
export function openCodeStage({email, password, telephone, requestId}: PendingSignIn) {
  pending = {requestId, password};
  navigateTo(ScreenRoutes.Login, {
    email,
    mfa_phone: telephone,
    mfa_requestId: requestId,
    showSmsField: true,
  });
}
