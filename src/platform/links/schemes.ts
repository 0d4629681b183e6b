/** Pages of the web. */
export const PAGE_ADDRESS = /^https?:\/\//i;

/** Calls, messages and maps. Texts of the backend and pages hold addresses too, and could start any other app. */
export const APP_ADDRESS = /^(tel|sms|mailto|geo|maps|comgooglemaps|waze):/i;
