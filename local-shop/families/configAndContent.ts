import type {FastifyInstance} from 'fastify';
import type {CrmSubjects, PushNotificationItem, WebsiteConfigEntry} from '../../src/models/content';
import {ownValue} from '../core/ownValue';
import {refuse} from '../core/refusals';
import {bodyRecord, bodyText, queryCount, queryList, queryText, shopAddress} from '../core/requests';
import {contentBlocks, contentPages} from '../world/content/pages';
import {countries, subjects} from '../world/content/lists';
import {websiteSettings} from '../world/content/websiteSettings';
import type {World} from '../world/World';

const DAY = 86_400;

export function registerConfigAndContent(app: FastifyInstance, world: World) {
  app.get('/config/website', async (request): Promise<{website_configs: WebsiteConfigEntry[]}> => {
    const code = queryText(request, 'code');
    const all = websiteSettings(world.settings.edition, world.controls);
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
    const wanted = queryList(request, 'filter').map(text => text.replace('identifier:', ''));
    return {
      blocks: wanted.flatMap(identifier => {
        const content = ownValue(contentBlocks, identifier);
        return content ? {identifier, content} : [];
      }),
    };
  });

  app.get('/cms/countries', async () => ({countries}));

  app.get(
    '/notification/onesignal/notifications',
    async (request): Promise<{data: PushNotificationItem[]}> => {
      const limit = queryCount(request, 'limit', 4, 1);
      const now = Math.floor(world.now().getTime() / 1000);
      const shop = shopAddress(request);
      const item = (
        id: string,
        name: string,
        text: string,
        daysAgo: number | null,
        more: Partial<PushNotificationItem> = {},
      ): PushNotificationItem => ({
        id,
        name,
        contents: {en: text},
        completed_at: daysAgo === null ? null : now - daysAgo * DAY,
        ...more,
      });
      return {
        data: [
          item('n-104', 'Zilele Casei', 'Reduceri de până la 40% la electrocasnice, doar până duminică.', 1, {
            big_picture: `${shop}/cdn/media/banners/zilele-casei_mobil.jpg`,
            url: `${shop}/promo/zilele-casei/electrocasnice-mari`,
          }),
          item('n-103', 'Televizoare noi', 'Diagonale mari, prețuri mici. Vezi ce a ajuns în stoc.', 4, {
            data: {url: `${shop}/tv/cpl/`},
          }),
          item('n-102', '[TEST] Trimitere internă', 'Nu ar trebui să vezi acest mesaj.', 5),
          item('n-101', 'În pregătire', 'Încă nu a fost trimis.', null),
        ].slice(0, limit),
      };
    },
  );

  app.get('/crm/subjects', async (): Promise<CrmSubjects> => subjects);

  app.post('/crm/incidents', async request => {
    const body = bodyRecord(request);
    for (const field of ['Name', 'Email', 'Phone', 'Message']) {
      bodyText(body, field);
    }
    return {success: true};
  });
}
