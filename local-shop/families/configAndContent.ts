/*
 * Serves the shop's settings, content pages, content blocks, countries and notifications, and
 * changes none of them. Settings are asked for on each request with the current edition and
 * controls, while pages, blocks and countries come from imported lists. An unknown page is
 * refused, whereas an unknown block is just left out of the answer.
 */
import type {FastifyInstance} from 'fastify';

import type {WebsiteConfigEntry} from '../../src/models/content';
import {ownValue} from '../core/ownValue';
import {refuse} from '../core/refusals';
import {queryCount, queryList, queryText, shopAddress} from '../core/requests';
import {countries} from '../world/content/lists';
import {notificationsOf} from '../world/content/notifications';
import {contentBlocks, contentPages} from '../world/content/pages';
import {websiteSettings} from '../world/content/websiteSettings';
import type {World} from '../world/World';

export function registerConfigAndContent(app: FastifyInstance, world: World) {
  app.get('/config/website', async (request): Promise<{website_configs: WebsiteConfigEntry[]}> => {
    const code = queryText(request, 'code');
    const all = websiteSettings(world.settings.edition, world.controls);
    // Without a code the whole list is sent. A code that fits no entry gives an empty list, not a
    // refusal.
    return {website_configs: code ? all.filter(entry => entry.code === code) : all};
  });

  app.get<{Params: {key: string}}>('/cms/pages/:key', async ({params: {key}}) => {
    const content = ownValue(contentPages, key);
    if (!content) {
      throw refuse(404, 'Pagina nu există.');
    }
    return {page: {content}};
  });

  app.get('/cms/blocks', async request => {
    // A filter reads like `identifier:footer`, of which `footer` is the key. A bare key works as
    // well.
    const wanted = queryList(request, 'filter').map(text => text.replace('identifier:', ''));
    return {
      blocks: wanted.flatMap(identifier => {
        // Blocks follow the order of the request, and there may be fewer of them than were asked
        // for.
        const content = ownValue(contentBlocks, identifier);
        return content ? {identifier, content} : [];
      }),
    };
  });

  app.get('/cms/countries', async () => ({countries}));

  app.get('/notification/onesignal/notifications', async request => ({
    data: notificationsOf(world, shopAddress(request)).slice(0, queryCount(request, 'limit', 4, 1)),
  }));
}
