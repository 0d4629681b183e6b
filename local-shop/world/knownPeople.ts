/** Ids of the people that the shop knows from the start: their accounts, orders and reviews name them. */
export const KNOWN_PEOPLE = {
  regular: 1001,
  newcomer: 1002,
  smsFactor: 1003,
  consultant: 1004,
  phoneAgent: 1005,
  withoutPhone: 1006,
  unconfirmedPhone: 1007,
  waitingCart: 1008,
  withoutEmail: 1009,
  consultantWithoutStore: 1010,
} as const;
