/*
 * Turns the file name of a banner into an SVG picture. drawBanner splits the name into a subject
 * and a format, looks for a ready poster under that subject and otherwise has posterOfBrand
 * compose one from the articles on the catalogue's shelves. The poster then goes to drawTile or
 * drawPoster, and finish wraps the result in its sheet. An unknown format, or a name for which
 * nothing is on the shelves, gives undefined instead of an empty picture.
 */
import {finish} from './canvas';
import {FACES} from './face';
import {tone} from './pen';
import {drawPoster, drawTile, type Place, type Poster} from './poster';
import {brand, findBrand} from '../world/catalogue/brands';
import {pathTo} from '../world/catalogue/tree';
import type {Catalogue} from '../world/World';

/**
 * Keyed by the file name up to its last underscore. These win over posters composed from the
 * catalogue, so a key that equals a brand's banner name would replace that banner. A thing is
 * listed as picture, colour, brand slug and then the three numbers of its Place.
 */
const POSTERS: Record<string, Poster> = {
  'zilele-casei': {
    title: ['Zilele Casei'],
    text: 'Electrocasnice cu până la',
    offer: '-30%',
    from: tone(brand('velmar').colour, 0.04),
    to: tone(brand('velmar').colour, -0.45),
    tables: [[462, 512, 190]],
    things: [
      ['fridge', 'inox', 'frigora', 790, 578, 1.16],
      ['washingmachine', 'alb', 'frigora', 640, 588, 0.98],
      ['espresso', 'argintiu', 'baristo', 462, 512, 0.6],
    ],
  },
  'lichidare-de-stoc': {
    title: ['Lichidare', 'de stoc'],
    text: 'Ultimele bucăți la preț de campanie',
    from: '#2a2e37',
    to: '#0b0c10',
    things: [
      ['gaminglaptop', 'negru', 'gamexis', 620, 580, 1.1],
      ['smartphone', 'argintiu', 'auralis', 812, 590, 0.74],
    ],
  },
  avanpremiera: {
    title: ['Avanpremieră'],
    text: 'Vezi primul ce urmează',
    from: '#4338ca',
    to: '#1e1b4b',
    things: [
      ['earbuds', 'alb', 'auralis', 770, 570, 0.9],
      ['smartwatch', 'auriu', 'kivora', 570, 580, 1.1],
    ],
  },
  televizoare: {
    title: ['Imagine mare,', 'preț mic'],
    text: 'Televizoare smart de la',
    offer: '819 lei',
    from: '#e3f5f6',
    to: '#8fcad3',
    things: [
      ['tv', 'negru', 'lumetra', 672, 548, 1.14],
      ['soundbar', 'negru', 'sonavia', 672, 580, 0.8],
    ],
  },
  garantie: {
    title: ['5 ani garanție'],
    text: 'la orice electrocasnic mare',
    action: 'Vezi cum funcționează',
    from: '#fff3dc',
    to: '#ffcf7a',
    things: [
      ['dishwasher', 'inox', 'arvena', 780, 575, 1.05],
      ['oven', 'inox', 'termalis', 580, 585, 1.05],
    ],
  },
  espresso: {
    title: ['Diminețile', 'încep aici'],
    text: 'Espressoare cu cafea cadou',
    action: 'Alege espressorul',
    from: '#f6e9da',
    to: '#cfa379',
    things: [
      ['coffee', 'rosu', 'bucovia', 805, 580, 0.82],
      ['espresso', 'negru', 'baristo', 630, 588, 1.08],
    ],
  },
  energie: {
    title: ['Clasa A', 'se vede pe factură'],
    text: 'Cum citești eticheta energetică',
    action: 'Citește ghidul',
    from: '#e6f7ea',
    to: '#97d1a5',
    things: [
      ['fridge', 'alb', 'arvena', 780, 580, 1.1],
      ['bulb', 'alb', 'iluma', 600, 588, 0.9],
    ],
  },
  'telefon-vechi': {
    title: ['Telefonul vechi', 'valorează bani'],
    text: 'Află pe loc cât primești pe el',
    action: 'Evaluează telefonul',
    from: '#e8ebff',
    to: '#a3b0ff',
    things: [
      ['smartphone', 'albastru', 'nordek', 780, 572, 0.88],
      ['smartphone', 'argintiu', 'auralis', 620, 588, 1.0],
    ],
  },
  'shop-garantie': {
    title: ['Garanții'],
    text: '',
    from: '#fff1d6',
    to: '#ffd58a',
    things: [['service', 'rosu', 'velmar', 0, 0, 1]],
  },
  'shop-branduri': {title: ['Branduri'], text: '', from: '#eef0f4', to: '#cfd6e1', things: []},
  'shop-bauturi': {
    title: ['Băuturi'],
    text: '',
    from: '#f8e3e6',
    to: '#e2a4ae',
    things: [['wine', 'rosu', 'crama-doamnei', 0, 0, 1]],
  },
};

/** Where the things of a brand's banner stand, the one in front first. */
const PLACES: Place[] = [
  [590, 584, 1.02],
  [752, 574, 0.74],
  [440, 568, 0.56],
];

/**
 * The order of the keys matters: posterOfBrand uses a key's position to decide which article comes
 * first, so inserting a section changes the banners of those after it.
 */
const SECTIONS: Record<string, Pick<Poster, 'title' | 'text' | 'action'>> = {
  noutati: {title: ['Noutăți'], text: 'Abia sosite, gata de livrare', action: 'Vezi noutățile'},
  oferta: {title: ['Oferta lunii'], text: 'Reduceri până la sfârșitul lunii'},
  garantie: {title: ['Garanție 5 ani'], text: 'Înregistrează produsul în cont', action: 'Vezi condițiile'},
  livrare: {title: ['Baxul, la ușă'], text: 'Noi cărăm, tu deschizi', action: 'Vezi cum livrăm'},
};

/** Banners of a brand page are named after the brand and the part of the page: "frigora-spalare". */
function posterOfBrand(file: string, catalogue: Catalogue): Poster | undefined {
  // "frigora-spalare" gives slug "frigora" and part "spalare"; plain "frigora" gives an empty
  // part. A leading "shop-" is dropped.
  const [, slug, part] = /^(?:shop-)?([a-z0-9]+)-?(.*)$/.exec(file) ?? [];
  const maker = findBrand(slug);
  const category = catalogue.category(part);
  // If the slug names no brand, it is compared with the key of the parent of the article's node,
  // so a group of the tree can have banners too.
  const shelf = catalogue.shelved.filter(({brand, node}) =>
    maker ? brand === maker : node.parent?.key === slug,
  );
  // When part is no category, for example a section such as "oferta", the whole shelf stays.
  const shown = shelf.filter(({node}) => !category || pathTo(node).includes(category));
  // One article for each picture, so a banner doesn't show the same kind of thing twice. The Map
  // keeps the place of the first article with a picture but the value of the last.
  const kinds = [...new Map(shown.map(article => [article.line.picture, article])).values()];
  if (!kinds.length) {
    return undefined;
  }
  const colour = maker?.colour ?? '#7f1d1d';
  // Turns the list so that a brand's sections lead with different things. With three kinds,
  // "oferta" (1) starts at the second and "livrare" (3 % 3 = 0) at the first again. A part that is
  // no section has index -1, which becomes 0.
  const turn = Math.max(0, Object.keys(SECTIONS).indexOf(part));
  // At most three things are taken because PLACES has three entries. They are matched with PLACES
  // front first and then reversed, so the one in front ends up last in the list.
  return {
    ...(SECTIONS[part] ?? {
      title: [category?.name ?? maker?.name ?? 'Băuturi'],
      text: maker ? `Descoperă gama ${maker.name}` : 'Alese cu grijă',
      action: 'Vezi produsele',
    }),
    from: part === 'oferta' ? tone(colour, 0.1) : tone(colour, 0.9),
    to: part === 'oferta' ? tone(colour, -0.35) : tone(colour, 0.68),
    things: [...kinds.slice(turn % kinds.length), ...kinds.slice(0, turn % kinds.length)]
      .slice(0, 3)
      .map((article, index): Poster['things'][number] => [
        article.line.picture,
        article.colour,
        article.brand.slug,
        ...PLACES[index],
      ])
      .reverse(),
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
  // The first group is greedy, so the format is what follows the last underscore. A name that
  // doesn't match leaves both undefined, and the lookups below then find nothing.
  const [, name, format] = /^(.+)_([a-z]+)\.jpg$/.exec(file) ?? [];
  const size = FORMATS[format];
  // The size is tested first so that the catalogue isn't searched for a format that doesn't exist.
  const poster = POSTERS[name] ?? (size && posterOfBrand(name, catalogue));
  if (!size || !poster) {
    return undefined;
  }
  const [width, height] = size;
  const content = format === 'patrat' ? drawTile(poster) : drawPoster(poster, width, height);
  // The field has to be given, since finish would otherwise show only the 400 by 400 corner of a
  // 900 wide banner.
  return finish(FACES + content, {width, height, field: [0, 0, width, height]});
}
