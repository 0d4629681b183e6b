import type {CartMessage} from '../../src/models/cart';
import type {BlockedBody, ErrorBody, MaintenanceBody} from '../../src/models/common';
import type {FeatureFlags, PushNotificationItem} from '../../src/models/content';

/** Something that happens to gateway requests until it is taken away or used up. */
interface Disturbance {
  name: string;
  /** Only requests of this method; all when absent. */
  method?: string;
  /** Only requests whose path contains this text; all when empty. */
  path: string;
  /** Requests still to be disturbed; absent = until switched off. */
  times?: number;
  effect:
    | {refuseWith: number; body: ErrorBody | MaintenanceBody | BlockedBody}
    | {delayMilliseconds: number}
    | {loseConnection: true}
    /** The request is processed, but its response is lost. */
    | {loseAnswer: true};
}

/** Something that carts tell their customers until it is taken away. */
export interface CartNotice extends CartMessage {
  place: 'cart' | 'line' | 'service';
  /** Only at this product or service; at every one when absent. */
  sku?: string;
}

export interface Controls {
  disturbances: Disturbance[];
  cartNotices: CartNotice[];
  /** Skus that were switched to "sold out": orders sell out single pieces by themselves. */
  soldOut: Set<string>;
  /** Flags that differ from the edition's own. */
  flags: FeatureFlags;
  /** Website settings with another value, by their code; null = left out. */
  websiteSettings: Record<string, string | null>;
  /** Entries on a page of every paged list; each list has a size of its own when absent. */
  pageSize?: number;
  /** Sent to everybody since the shop opened, latest first. */
  notifications: PushNotificationItem[];
  withoutNotifications: boolean;
  switchOn(disturbance: Disturbance): void;
  switchOff(name: string): void;
  /** The disturbances of one request; counts it against their `times`. */
  disturb(method: string, path: string): Disturbance[];
  /** What stands at a place of the cart. */
  noticesAt(place: CartNotice['place'], sku?: string): CartMessage[];
  reset(): void;
}

export function createControls(): Controls {
  const controls: Controls = {
    disturbances: [],
    cartNotices: [],
    soldOut: new Set(),
    flags: {},
    websiteSettings: {},
    notifications: [],
    withoutNotifications: false,
    switchOn(disturbance) {
      controls.switchOff(disturbance.name);
      controls.disturbances.push(disturbance);
    },
    switchOff(name) {
      controls.disturbances = controls.disturbances.filter(disturbance => disturbance.name !== name);
    },
    disturb(method, path) {
      const hits = controls.disturbances.filter(
        disturbance =>
          (!disturbance.method || disturbance.method === method) && path.includes(disturbance.path),
      );
      for (const hit of hits) {
        if (hit.times !== undefined && --hit.times <= 0) {
          controls.disturbances = controls.disturbances.filter(disturbance => disturbance !== hit);
        }
      }
      return hits;
    },
    noticesAt(place, sku) {
      return controls.cartNotices
        .filter(notice => notice.place === place && (!notice.sku || notice.sku === sku))
        .map(({message, level}) => ({message, level}));
    },
    reset() {
      controls.disturbances = [];
      controls.cartNotices = [];
      controls.flags = {};
      controls.websiteSettings = {};
      controls.pageSize = undefined;
      controls.notifications = [];
      controls.withoutNotifications = false;
    },
  };
  return controls;
}
