import type {BlockedBody, ErrorBody, MaintenanceBody} from '../../src/models/common';

/** An error with a response: throw it anywhere below a route, and the app receives `status` with `body`. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: ErrorBody | MaintenanceBody | BlockedBody,
  ) {
    super('message' in body && body.message ? body.message : `Refused with ${status}`);
  }
}

/** `throw refuse(400, 'Cantitatea nu este valida')`; `more` joins the body (`cart`, `token`, `data`). */
export function refuse(status: number, message: string, more: Partial<ErrorBody> = {}): Refusal {
  return new Refusal(status, {statusCode: status, message, ...more});
}

export const endedSession = () => refuse(401, 'Sesiunea a expirat. Te rugăm să te autentifici din nou.');
