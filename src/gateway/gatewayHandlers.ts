import type {MaintenanceBody} from '@/models/common';

export type BlockedState = {message: string; data: {name: string; value: string}[]};

/** Handlers for responses that concern the whole app. The store registers them, because this layer can't import it. */
type GatewayHandlers = {
  onMaintenance: (body: MaintenanceBody) => void;
  onBlocked: (state: BlockedState) => void;
  onSessionEnded: () => void;
  /** Another tab of the browser has signed a customer in or out. */
  onAccountChanged: () => void;
};

let handlers: GatewayHandlers | undefined;

export function registerGatewayHandlers(newHandlers: GatewayHandlers) {
  handlers = newHandlers;
}

export function gatewayHandlers(): GatewayHandlers | undefined {
  return handlers;
}
