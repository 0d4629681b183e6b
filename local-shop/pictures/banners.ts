import type {Catalogue} from '../world/World';
import {brand, findBrand} from '../world/catalogue/brands';
import {draw, finish, lookOf} from './canvas';
import {across, box, disc, isDark, moved, tone, words} from './pen';

/** What stands on a banner: picture, colour and maker of each thing, the first one in front. */
type Thing = [picture: string, colour: string, brand: string];

interface Banner {
  title: string[];
  text: string;
  /** The round sticker. */
  badge?: string;
  from: string;
  to: string;
  things: Thing[];
}

const BANNERS: Record<string, Banner> = {
  'zilele-casei': {
    title: ['Zilele Casei'],
    text: 'Electrocasnice cu până la',
    badge: '-40%',
    from: tone(brand('velmar').colour, 0.06),
    to: tone(brand('velmar').colour, -0.5),
    things: [
      ['washingmachine', 'alb', 'frigora'],
      ['fridge', 'inox', 'frigora'],
      ['espresso', 'argintiu', 'baristo'],
    ],
  },
  'black-friday': {
    title: ['Black Friday'],
    text: 'Prețuri stinse, oferte aprinse',
    badge: '-60%',
    from: '#23262d',
    to: '#08090b',
    things: [
      ['gaminglaptop', 'negru', 'gamexis'],
      ['smartphone', 'argintiu', 'auralis'],
      ['console', 'alb', 'pixelor'],
    ],
  },
  avanpremiera: {
    title: ['Avanpremieră'],
    text: 'Vezi primul ce urmează',
    from: '#4338ca',
    to: '#1e1b4b',
    things: [
      ['smartwatch', 'auriu', 'kivora'],
      ['earbuds', 'alb', 'auralis'],
    ],
  },
  televizoare: {
    title: ['Imagine mare,', 'preț mic'],
    text: 'Televizoare 4K de la 999 lei',
    from: '#dff3f5',
    to: '#9fd3da',
    things: [
      ['tv', 'negru', 'lumetra'],
      ['soundbar', 'negru', 'sonavia'],
    ],
  },
  garantie: {
    title: ['Garanție', '5 ani'],
    text: 'la orice electrocasnic mare',
    from: '#fff1d6',
    to: '#ffd58a',
    things: [
      ['oven', 'inox', 'termalis'],
      ['dishwasher', 'inox', 'arvena'],
    ],
  },
  espresso: {
    title: ['Diminețile', 'încep aici'],
    text: 'Espressoare cu cafea cadou',
    badge: '+1 kg',
    from: '#f3e4d3',
    to: '#d3ab82',
    things: [
      ['espresso', 'negru', 'baristo'],
      ['coffee', 'rosu', 'bucovia'],
    ],
  },
  energie: {
    title: ['Clasa A', 'se vede pe factură'],
    text: 'Cum citești eticheta energetică',
    from: '#e2f5e6',
    to: '#a5d8b0',
    things: [
      ['bulb', 'alb', 'iluma'],
      ['fridge', 'alb', 'arvena'],
    ],
  },
  'telefon-vechi': {
    title: ['Telefonul vechi', 'valorează bani'],
    text: 'Află pe loc cât primești pe el',
    from: '#e5e9ff',
    to: '#aab6ff',
    things: [
      ['smartphone', 'argintiu', 'auralis'],
      ['smartphone', 'albastru', 'nordek'],
    ],
  },
  'shop-garantie': {
    title: ['Garanții'],
    text: '',
    from: '#fff1d6',
    to: '#ffd58a',
    things: [['service', 'rosu', 'velmar']],
  },
  'shop-branduri': {
    title: ['Branduri'],
    text: '',
    from: '#eef0f4',
    to: '#cfd6e1',
    things: [['giftcard', 'rosu', 'velmar']],
  },
  'shop-bauturi': {
    title: ['Băuturi'],
    text: '',
    from: '#f8e3e6',
    to: '#e2a4ae',
    things: [['wine', 'rosu', 'crama-doamnei']],
  },
};

const SECTION_TITLES: Record<string, [string, string]> = {
  noutati: ['Noutăți', 'Cele mai noi modele, în stoc'],
  oferta: ['Oferta lunii', 'Reduceri până la sfârșitul lunii'],
  garantie: ['Garanție 5 ani', 'Înregistrează produsul în cont'],
};

/** Banners of a brand page are named after the brand and the part of the page: "frigora-spalare". */
function bannerOfBrand(file: string, catalogue: Catalogue): Banner | undefined {
  const [, slug, part] = /^(?:shop-)?([a-z0-9]+)-?(.*)$/.exec(file) ?? [];
  const maker = findBrand(slug);
  const category = catalogue.category(part);
  const shelf = catalogue.shelved.filter(({brand, node}) =>
    maker ? brand === maker : node.parent?.key === slug,
  );
  const shown = shelf.filter(({node}) => !category || node === category || node.parent === category);
  const kinds = [...new Map(shown.map(article => [article.line.picture, article])).values()];
  if (!kinds.length) {
    return undefined;
  }
  const colour = maker?.colour ?? '#7f1d1d';
  const turn = part === 'oferta' ? 2 : part === 'garantie' ? 1 : 0;
  const [title, text] = SECTION_TITLES[part] ?? [
    category?.name ?? maker?.name ?? 'Băuturi',
    maker ? `Descoperă gama ${maker.name}` : 'Alese cu grijă',
  ];
  return {
    title: [title],
    text,
    from: part === 'oferta' ? tone(colour, 0.1) : tone(colour, 0.9),
    to: part === 'oferta' ? tone(colour, -0.35) : tone(colour, 0.68),
    things: [...kinds.slice(turn), ...kinds.slice(0, turn)]
      .slice(0, 3)
      .map((article): Thing => [article.line.picture, article.colour, article.brand.slug]),
  };
}

const FORMATS: Record<string, [width: number, height: number]> = {
  mobil: [900, 600],
  tableta: [900, 600],
  campanie: [900, 400],
  pagina: [900, 440],
  patrat: [400, 400],
};

/** "zilele-casei_mobil.jpg", "frigora-spalare_pagina.jpg" */
export function drawBanner(file: string, catalogue: Catalogue): string | undefined {
  const [, name, format] = /^(.+)_([a-z]+)\.jpg$/.exec(file) ?? [];
  const size = FORMATS[format];
  const banner = BANNERS[name] ?? (size && bannerOfBrand(name, catalogue));
  if (!size || !banner) {
    return undefined;
  }
  const [width, height] = size;
  const content = format === 'patrat' ? tile(banner) : poster(banner, width, height);
  return finish(content, {width, height, field: [0, 0, width, height]});
}

const place = ([picture, colour, brand]: Thing, x: number, y: number, scale: number) =>
  moved(draw(picture, lookOf(colour, brand, 1)), `translate(${x} ${y}) scale(${scale})`);

function tile({title, from, to, things}: Banner): string {
  const ink = isDark(from) ? '#ffffff' : '#1b1f27';
  return (
    box(0, 0, 400, 400, 0, across(from, to)) +
    disc(200, 176, 138, '#ffffff', 'opacity="0.55"') +
    place(things[0], 68, 40, 0.66) +
    words(200, 364, title[0], 40, ink, 'text-anchor="middle" font-weight="700"')
  );
}

function poster({title, text, badge, from, to, things}: Banner, width: number, height: number): string {
  const dark = isDark(from);
  const ink = dark ? '#ffffff' : '#1b1f27';
  const isTall = height > 500;
  const top = isTall ? 112 : 96;
  const size = isTall ? 74 : 62;
  const below = top + (title.length - 1) * size * 1.06;
  // Things stand on one line, the first in front of the others.
  const floor = height - (isTall ? 48 : 26);
  const scale = isTall ? 0.98 : 0.82;
  const [first, second, third] = things;
  const centre = width - (isTall ? 300 : 250);
  return (
    box(0, 0, width, height, 0, across(from, to)) +
    disc(centre + 10, floor - 150, isTall ? 250 : 215, '#ffffff', `opacity="${dark ? 0.09 : 0.4}"`) +
    disc(width - 40, 40, 120, '#ffffff', `opacity="${dark ? 0.06 : 0.3}"`) +
    (third ? place(third, centre - 330 * scale, floor - 350 * scale * 0.7, scale * 0.7) : '') +
    (second ? place(second, centre + 10 * scale, floor - 352 * scale * 0.86, scale * 0.86) : '') +
    place(first, centre - 210 * scale, floor - 350 * scale, scale) +
    title
      .map((line, index) =>
        words(52, top + index * size * 1.06, line, size, ink, 'font-weight="700" letter-spacing="-1"'),
      )
      .join('') +
    words(54, below + 50, text, isTall ? 31 : 27, ink, 'opacity="0.85"') +
    (badge
      ? sticker(badge, isTall ? 128 : 118, below + (isTall ? 150 : 132), dark)
      : button(54, below + 84, dark))
  );
}

const button = (x: number, y: number, dark: boolean) =>
  box(x, y, 176, 54, 27, dark ? '#ffffff' : '#1b1f27') +
  words(
    x + 88,
    y + 35,
    'Vezi oferta',
    24,
    dark ? '#1b1f27' : '#ffffff',
    'text-anchor="middle" font-weight="600"',
  );

const sticker = (text: string, x: number, y: number, dark: boolean) =>
  moved(
    disc(0, 0, 68, dark ? '#ffc348' : brand('velmar').colour) +
      words(
        0,
        15,
        text,
        42,
        dark ? '#1b1f27' : '#ffffff',
        'text-anchor="middle" font-weight="800" letter-spacing="-1"',
      ),
    `translate(${x} ${y}) rotate(-8)`,
  );
