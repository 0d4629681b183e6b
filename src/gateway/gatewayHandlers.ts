import type {MaintenanceBody} from '@/models/common';

export type BlockedState = {message: string; data: {name: string; value: string}[]};

/** What the store does when an answer concerns the whole app. It registers itself: this folder can't import it. */
export type GatewayHandlers = {
  onMaintenance: (body: MaintenanceBody) => void;
  onBlocked: (state: BlockedState) => void;
  onSessionEnded: () => void;
};

let handlers: GatewayHandlers | undefined;

export function registerGatewayHandlers(newHandlers: GatewayHandlers) {
  handlers = newHandlers;
}

export function gatewayHandlers(): GatewayHandlers | undefined {
  return handlers;
}
