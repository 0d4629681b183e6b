import type {Accounts, World} from './World';

export function createAccounts(_world: Omit<World, 'accounts'>): Accounts {
  return {
    customerByToken: () => undefined,
    customer: () => undefined,
    endSessions: () => undefined,
    purchases: () => [],
  };
}
