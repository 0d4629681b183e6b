import type {FastifyInstance} from 'fastify';
import type {World} from '../world/World';

export function registerPictures(_app: FastifyInstance, _world: World) {}
