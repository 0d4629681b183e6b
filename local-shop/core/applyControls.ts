import {setTimeout as pause} from 'node:timers/promises';

import type {FastifyInstance, FastifyRequest} from 'fastify';

import {Refusal} from './refusals';
import type {World} from '../world/World';

/** Lets the switched-on disturbances of `/control` happen to every gateway request. */
export function applyControls(app: FastifyInstance, world: World) {
  const withLostAnswer = new WeakSet<FastifyRequest>();
  const delays = new WeakMap<FastifyRequest, number>();
  app.addHook('onRequest', async (request, reply) => {
    const disturbances = world.controls.disturb(request.method, request.url);
    for (const {effect} of disturbances) {
      if ('delayMilliseconds' in effect) {
        delays.set(request, (delays.get(request) ?? 0) + effect.delayMilliseconds);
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

  // The request has arrived whole by then, so it is processed even if the client doesn't wait for the answer.
  app.addHook('preHandler', async request => {
    await pause(delays.get(request) ?? 0);
  });

  app.addHook('onSend', async request => {
    if (withLostAnswer.has(request)) {
      request.raw.socket.destroy();
    }
  });
}
