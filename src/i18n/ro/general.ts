/**
 * The Romanian message for a service that is briefly unavailable.
 */
export const general = {
  serviceUnavailable: 'Serviciu indisponibil momentan. Va rugam reveniti.',
} as const;
