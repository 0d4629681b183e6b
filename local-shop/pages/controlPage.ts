/*
 * Lets a person change how the local shop behaves, from a web panel or by plain JSON requests. The
 * panel is drawn from the table of controls, and its script posts each form to `/control/{name}`,
 * where the control found under that name runs its `on` or `off` against the shared World. The
 * answer is a fresh snapshot of the World, which the panel prints. Nothing is remembered here
 * between requests.
 */
import type {FastifyInstance} from 'fastify';

import {controls} from './controls';
import {escapeHtml, layOut} from './layout';
import {ownValue} from '../core/ownValue';
import {refuse} from '../core/refusals';
import type {World} from '../world/World';

/** `POST /control/{name}` with `{"on": true, …settings}`; `GET /control/state` tells what is switched on. */
export function registerControlPage(app: FastifyInstance, world: World) {
  // A function, not a value, so that an answer shows the World after the control has run.
  // `soldOut` is spread into an array because JSON would turn a set into `{}`. `campaign` becomes
  // null to stay visible when there is none, whereas an undefined `latestOrder` drops out of the
  // JSON.
  const state = () => ({
    disturbances: world.controls.disturbances.map(({name, times}) => ({name, times})),
    flags: world.controls.flags,
    websiteSettings: world.controls.websiteSettings,
    pageSize: world.controls.pageSize,
    soldOut: [...world.catalogue.soldOut],
    changedPrices: world.catalogue.repriced,
    cartNotices: world.controls.cartNotices,
    campaign: world.campaigns.current ?? null,
    mails: world.mailbox.sent.slice(0, 5),
    latestOrder: world.orders.latest?.order.increment_id,
    latestRequest: world.afterSales.findRequest()?.record,
    incidents: world.received.incidents.slice(0, 5),
    tradeIns: world.received.tradeIns.slice(0, 5),
    reservations: world.received.reservations.slice(0, 5),
  });

  app.get('/control', async (_request, reply) => reply.type('text/html').send(drawPage()));
  app.get('/control/state', async () => state());

  app.post<{Params: {name: string}}>('/control/:name', async request => {
    const control = ownValue(controls, request.params.name);
    if (!control) {
      throw refuse(404, `The controls are: ${Object.keys(controls).join(', ')}.`);
    }
    // A missing body or a missing `on` means switch on. With `{"on": false, "sku": "A"}` the
    // control's `off` receives just `{sku: "A"}`.
    const {on = true, ...settings} = (request.body ?? {}) as Record<string, unknown>;
    if (on) {
      control.on(world, settings);
    } else {
      // Switching off a control without `off` changes nothing and still answers with the state.
      control.off?.(world, settings);
    }
    return state();
  });
}

function drawPage(): string {
  // The meanings are escaped, but names, titles and setting keys go in as written, so they must
  // stay free of markup characters.
  const rows = Object.entries(controls).map(([name, {title, settings = {}, off}]) => {
    const fields = Object.entries(settings).map(
      ([key, meaning]) =>
        `<label>${key}<input name="${key}" placeholder="${escapeHtml(meaning)}" title="${escapeHtml(meaning)}"></label>`,
    );
    return (
      `<form data-name="${name}"><h2>${title}</h2>${fields.join('')}` +
      `<div class="row"><button value="1">${off ? 'Switch on' : 'Do it'}</button>` +
      `${off ? '<button class="quiet" value="">Switch off</button>' : ''}</div></form>`
    );
  });
  // The script leaves empty fields out, so the controls' own defaults apply, and sends the others
  // as strings. The pressed button's value decides `on`: '1' switches on, '' switches off.
  return layOut(
    'Controls of the local shop',
    `<style>form{padding:12px 16px;margin:12px 0;border:1px solid #e3e7ed;border-radius:8px}form h2{margin:0 0 8px}
      label{display:flex;gap:10px;align-items:center;margin:6px 0;font-size:14px}label input{flex:1;padding:8px;border:1px solid #cfd6e1;border-radius:6px;font:inherit}
      .row{display:flex;gap:10px}.row button{margin:8px 0 0;padding:10px}pre{white-space:pre-wrap;background:#f3f5f8;padding:12px;border-radius:8px}</style>
      <main><h1>Controls of the local shop</h1><pre id="state"></pre>${rows.join('')}</main>`,
    `
    const show = state => { document.getElementById('state').textContent = JSON.stringify(state, null, 1); };
    fetch('/control/state').then(answer => answer.json()).then(show);
    document.querySelectorAll('form').forEach(form => form.addEventListener('submit', async event => {
      event.preventDefault();
      const settings = Object.fromEntries([...new FormData(form)].filter(([, value]) => value !== ''));
      const body = JSON.stringify({...settings, on: event.submitter.value !== ''});
      const answer = await fetch('/control/' + form.dataset.name, {method: 'POST', headers: {'content-type': 'application/json'}, body});
      show(await answer.json());
    }));`,
    'en',
  );
}
