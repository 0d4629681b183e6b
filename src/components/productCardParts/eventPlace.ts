/** Where events say that something happened. */
export type EventPlace = {location: string; contentGroup: string};
