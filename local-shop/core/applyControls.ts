import {setTimeout as pause} from 'node:timers/promises';
import type {FastifyInstance, FastifyRequest} from 'fastify';
import type {World} from '../world/World';
import {Refusal} from './refusals';

/** Lets the switched-on disturbances of `/control` happen to every gateway request. */
export function applyControls(app: FastifyInstance, world: World) {
  const withLostAnswer = new WeakSet<FastifyRequest>();
  app.addHook('onRequest', async (request, reply) => {
    const disturbances = world.controls.disturb(request.method, request.url);
    for (const {effect} of disturbances) {
      if ('delayMilliseconds' in effect) {
        await pause(effect.delayMilliseconds);
      } else if ('loseConnection' in effect) {
        reply.hijack();
        request.raw.socket.destroy();
        return;
      } else if ('loseAnswer' in effect) {
        withLostAnswer.add(request);
      } else {
        throw new Refusal(effect.refuseWith, effect.body);
      }
    }
  });

  app.addHook('onSend', async request => {
    if (withLostAnswer.has(request)) {
      request.raw.socket.destroy();
    }
  });
}
