/** Pages of the web. */
export const PAGE_ADDRESS = /^https?:\/\//i;

/** Calls, messages and maps. Other schemes are blocked, because links in HTML texts could start any app. */
export const APP_ADDRESS = /^(tel|sms|mailto|geo|maps|comgooglemaps|waze):/i;
