import type {StoredLine, StoredService} from './StoredCart';

/** A piece has one of each of these; of the others it can have several. */
const ONE_FOR_EACH_PIECE: StoredService['category'][] = ['extra_warranty', 'mobile_protect'];

export const isOneForEachPiece = ({category}: Pick<StoredService, 'category'>) =>
  ONE_FOR_EACH_PIECE.includes(category);

/** How many of a service can stand beside the others on so many pieces. */
export function mostOfService(service: StoredService, services: StoredService[], pieces: number): number {
  const rivals = isOneForEachPiece(service)
    ? services.filter(other => other !== service && other.category === service.category)
    : [];
  return rivals.reduce((free, {quantity}) => free - quantity, pieces);
}

/** Drops the services that no piece is left for; those bought first stay. */
export function limitServices(line: StoredLine, pieces: number) {
  const kept: StoredService[] = [];
  for (const service of line.services) {
    const quantity = Math.min(service.quantity, mostOfService(service, kept, pieces));
    if (quantity > 0) {
      kept.push({...service, quantity});
    }
  }
  line.services = kept;
}

export function joinServices(line: StoredLine, added: StoredService[]) {
  for (const service of added) {
    const known = line.services.find(({sku}) => sku === service.sku);
    if (known) {
      known.quantity += service.quantity;
    } else {
      line.services.push(service);
    }
  }
}
