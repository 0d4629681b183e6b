/*
 * Builds the list of sellers that the shop knows: two of its own and the marketplace partners. The
 * own pair is made from the shop's settings, while the partners come from a short table whose rows
 * are filled out with values worked out from the id and the position in the table. Offers refer to
 * sellers by id, so the ids here must agree with those given to the articles.
 */
import type {Seller} from '../../../src/models/catalogue';
import type {ShopSettings} from '../../core/settings';

/** The shop's other internal seller: single pieces and last season's models. */
export const OUTLET = 3;

/**
 * The order of the rows matters, because the position feeds the delivery estimate, the year and
 * the company numbers. The row with id 25 has index 1, so it gets '2-4' and 2013. A row put in the
 * middle changes these values for the ones below it; a row added at the end doesn't.
 */
const MARKETPLACE: [id: number, name: string, key: string, place: string][] = [
  [12, 'Electro Nord', 'electro-nord', 'Str. Fabricii 12, Baia Mare, Maramureș'],
  [25, 'GadgetHub', 'gadgethub', 'Bd. Eroilor 45, Cluj-Napoca, Cluj'],
  [31, 'Casa Verde Market', 'casa-verde-market', 'Str. Livezilor 3, Ploiești, Prahova'],
  [44, 'Tehno Partener', 'tehno-partener', 'Calea Aradului 88, Timișoara, Timiș'],
  [58, 'Atelierul de Birou', 'atelierul-de-birou', 'Str. Palat 7, Iași, Iași'],
];

const text = (title: string, ...paragraphs: string[]) =>
  `<h3>${title}</h3>${paragraphs.map(paragraph => `<p>${paragraph}</p>`).join('')}`;

/**
 * ownSellerId must differ from OUTLET and from the ids in the table, or two sellers would share
 * one id.
 */
export function createSellers({shopName, ownSellerId}: ShopSettings): Seller[] {
  const own = (id: number, name: string): Seller => ({
    id,
    name,
    url_key: name.toLowerCase().replace(/ /g, '-'),
    delivery_estimate: '1-2',
    description: text(name, 'Electronice, electrocasnice și tot ce ține de casă, cu magazine în toată țara.'),
    address: 'Șos. Virtuții 148, București, Sector 6',
    phone: '021 319 00 00',
    email: `contact@${shopName.toLowerCase()}.example`,
    company_cui: 'RO 10000010',
    company_fiscal_number: 'J40/1000/1998',
  });
  // The index inside the map counts partners alone, so the two own sellers before them don't shift
  // it.
  return [
    own(ownSellerId, shopName),
    own(OUTLET, `${shopName} Outlet`),
    ...MARKETPLACE.map(([id, name, url_key, address], index) => ({
      id,
      name,
      url_key,
      delivery_estimate: index % 2 ? '2-4' : '1-3',
      description: text(
        `Despre ${name}`,
        `${name} vinde online din ${2012 + index} și expediază zilnic din depozitul propriu.`,
        'Toate produsele sunt noi, sigilate și au factură.',
      ),
      address,
      phone: `03${index}4 ${100 + id} ${200 + id}`,
      email: `comenzi@${url_key}.example`,
      company_cui: `RO ${20_000_000 + id * 131}`,
      company_fiscal_number: `J${10 + index}/${id * 17}/${2012 + index}`,
      shipping_info: text(
        'Politica de livrare',
        'Comenzile plasate până la ora 14 pleacă în aceeași zi.',
        'Livrarea durează 1 - 4 zile lucrătoare.',
      ),
      rma_info: text(
        'Politica de returnare',
        'Ai 14 zile să te răzgândești. Produsul se returnează complet, în ambalajul original.',
      ),
      customer_confidentiality_info: text(
        'Confidențialitate',
        'Folosim datele tale numai pentru livrare, factură și garanție.',
      ),
      warranty_info: text(
        'Garanție',
        'Garanția este de 24 de luni și se asigură prin service-uri autorizate.',
      ),
    })),
  ];
}
