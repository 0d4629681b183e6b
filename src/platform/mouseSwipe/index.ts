/** On a phone a finger swipes. */
export {};
