/*
 * Posts contact requests to a server and checks which are accepted. One valid incident is the base
 * and each case lays a small change over it, so a differing status comes from that change.
 */
import {buildServer} from '../server';
import {TestShopper} from '../testShopper';

const app = buildServer();
const shopper = new TestShopper(app);

afterAll(() => app.close());

const photo = {Name: 'a.png', Type: 'image/png', Encoding: 'base64', file: 'iVBORw0KGgo='};
const incident = {
  Name: 'Ana Pop',
  Subject: 'Factura',
  Email: 'ana@example.com',
  Phone: '0722 123 456',
  Message: 'Factura lipsește',
  StoreId: 1,
  StoreName: 'velmar',
  InteractionType: 'c3',
  InteractionMotive: 'c31',
  InteractionSubmotive: 'c311',
};

// A row holds the expected status, the title and the change. In the row of telephone sales the set
// channel skips the check of subjects, so its type needn't be a known one.
it.each([
  [200, 'a request with a photo', {Attachments: photo}],
  [200, 'a subject whose middle level is empty', {InteractionMotive: null}],
  [200, 'telephone sales', {InteractionChannel: '100000004', InteractionType: 'vanzare'}],
  [400, 'a subject of another branch', {InteractionMotive: 'c11'}],
  [400, 'a false e-mail', {Email: 'ana'}],
  [400, 'a PDF', {Attachments: {...photo, Type: 'application/pdf'}}],
])('answers %d to %s', async (status, _what, change) => {
  expect((await shopper.post('crm/incidents', {...incident, ...change})).status).toBe(status);
});
