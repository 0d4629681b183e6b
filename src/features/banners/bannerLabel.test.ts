/*
 * Checks labels made from paths, the fallback to a foreign domain, and the fixed text when there
 * is no link.
 */
import {bannerLabel} from './bannerLabel';

test.each([
  ['/promo/black-friday/tv/', 'Black friday, tv'],
  ['https://www.velmar.example/telefoane-mobile-12/cpl/?utm_source=app', 'Telefoane mobile'],
  ['/pag/livrare.html', 'Livrare'],
  ['https://partner.example', 'partner.example'],
  [undefined, 'Promotie'],
])('the banner that leads to %s is called "%s"', (link, label) => expect(bannerLabel(link)).toBe(label));
