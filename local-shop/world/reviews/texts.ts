/*
 * Puts together Romanian names, reviews, questions and answers from fixed lists. Nothing is
 * remembered here: nearly all choices come from the random stream the caller passes in, so the
 * same seed gives the same texts. That also means that the length of a list and the order of the
 * draws are part of the result, and changing either alters the generated content that follows.
 */
import type {Random} from '../random';

/**
 * Split at single spaces, so a first name of two words would have to be joined by a hyphen.
 */
const FIRST_NAMES =
  'Andrei Maria Ioana Mihai Elena Cristian Ana Radu Daniela Vlad Gabriela Ștefan Alina Bogdan Raluca George Simona Paul Diana Florin'.split(
    ' ',
  );
const LAST_NAMES =
  'Popescu Ionescu Dumitru Stan Marin Tudor Moldovan Rusu Matei Lazăr Neagu Toma Oprea Sandu'.split(' ');
const ALIASES = ['tehnofil', 'mama_de_baieti', 'Cititorul', 'omul_cu_scule', 'Dana_CJ', 'fotoamator'];

const GOOD_TITLES = [
  'Foarte mulțumit',
  'Recomand',
  'Exact ce căutam',
  'Merită banii',
  'Surpriză plăcută',
  'Super produs',
];
const FAIR_TITLES = ['Bun, cu mici minusuri', 'Decent', 'Își face treaba', 'Ok pentru preț'];
const BAD_TITLES = ['Dezamăgit', 'Nu este ce speram', 'Am returnat'];

const GOOD = [
  'A ajuns repede și bine ambalat.',
  'Îl folosesc zilnic de câteva luni și nu am nimic de reproșat.',
  'Calitatea materialelor se simte din prima.',
  'Instrucțiunile sunt în română și l-am pornit în câteva minute.',
  'L-am luat la recomandarea unui prieten și nu regret.',
  'Este mai silențios decât mă așteptam.',
  'Arată la fel ca în poze.',
  'Raportul calitate-preț este foarte bun.',
];
const FAIR = [
  'Face ce scrie în descriere, nici mai mult, nici mai puțin.',
  'Mi-aș fi dorit un cablu mai lung în cutie.',
  'Meniul are nevoie de puțină răbdare la început.',
  'Livrarea a întârziat o zi, dar produsul este bun.',
];
const BAD = [
  'După două săptămâni a început să facă zgomot.',
  'Cutia a ajuns lovită și a trebuit să cer înlocuirea.',
  'Pentru prețul acesta mă așteptam la mai mult.',
  'Suportul a răspuns repede și l-am putut returna fără probleme.',
];

const GOOD_SELLER = [
  'Coletul a plecat în aceeași zi și a ajuns bine ambalat.',
  'Au răspuns repede la telefon și au trimis factura pe e-mail.',
  'Produsul era sigilat, exact cum scrie în anunț.',
  'Am schimbat mărimea fără nicio discuție.',
];
const FAIR_SELLER = [
  'A întârziat două zile, dar m-au anunțat.',
  'Produsul este bun, cutia a ajuns puțin îndoită.',
];
const BAD_SELLER = [
  'Am sunat de trei ori ca să aflu unde este coletul.',
  'Factura a venit abia după o săptămână.',
];

const QUESTIONS = [
  'Bună ziua! Se livrează cu toate accesoriile din poze?',
  'Știe cineva cât de lung este cablul de alimentare?',
  'Se poate folosi și fără aplicația de telefon?',
  'Garanția se face în magazin sau trebuie trimis la service?',
  'Cât de zgomotos este noaptea?',
  'Culoarea este la fel ca în fotografii?',
  'Intră într-un spațiu de 60 cm?',
  'Are manual în limba română?',
  'Se găsesc ușor piese de schimb?',
  'Cât consumă pe oră, aproximativ?',
  'Merită diferența de preț față de modelul de anul trecut?',
];

const ANSWERS = [
  'Da, la mine au fost toate în cutie.',
  'Cablul are cam un metru și jumătate.',
  'Am întrebat în magazin: garanția se face oriunde în țară.',
  'Eu îl am de un an și este foarte silențios.',
  'Depinde de model, verificați specificațiile.',
];

export function writeAuthor(random: Random): {name: string; alias?: string} {
  const name = `${random.pick(FIRST_NAMES)} ${random.pick(LAST_NAMES)}`;
  // About 15 in 100 authors get an alias. The others have no `alias` key, and for them one number
  // less is drawn from the stream.
  return random.chance(0.15) ? {name, alias: random.pick(ALIASES)} : {name};
}

/**
 * The review book spreads these fields straight into its stored record, so their names must match
 * the ones there.
 */
export interface WrittenReview {
  title: string;
  body: string;
  images: string[];
}

/**
 * Titles and sentences of one mood, kept as a pair so that a glad title never meets an angry text.
 */
type Phrases = [titles: string[], sentences: string[]];

function write(rating: number, random: Random, good: Phrases, fair: Phrases, bad: Phrases) {
  // 4 and 5 stars are good, exactly 3 is fair, and 1 and 2 are bad.
  const [titles, sentences] = rating > 3 ? good : rating === 3 ? fair : bad;
  // One to three different sentences in random order. sample() gives no more than the list has, so
  // a fair seller review, with two sentences to choose from, has two even when three are drawn.
  return {title: random.pick(titles), body: random.sample(sentences, random.between(1, 3)).join(' ')};
}

/**
 * The draw for the picture comes after title and text, and about 12 in 100 reviews get one. It is
 * only a file name; no picture is made here.
 */
export const writeProductReview = (rating: number, random: Random): WrittenReview => ({
  ...write(rating, random, [GOOD_TITLES, GOOD], [FAIR_TITLES, FAIR], [BAD_TITLES, BAD]),
  images: random.chance(0.12) ? ['acasa.jpg'] : [],
});

/**
 * Sellers' reviews never have pictures, and no number is drawn for them, so the stream moves on
 * differently than for products.
 */
export const writeSellerReview = (rating: number, random: Random): WrittenReview => ({
  ...write(
    rating,
    random,
    [['Vânzător serios', 'Totul la timp', 'Recomand'], GOOD_SELLER],
    [['Acceptabil', 'Putea fi mai bine'], FAIR_SELLER],
    [['Am așteptat prea mult', 'Nu mai cumpăr de aici'], BAD_SELLER],
  ),
  images: [],
});

/**
 * Takes a whole number from 0 up instead of a random stream and starts again at the end: with
 * eleven texts, 13 gives the third. Eleven indexes in a row therefore use each text once.
 */
export const writeQuestion = (index: number) => QUESTIONS[index % QUESTIONS.length];
/**
 * Each answer is picked on its own and without regard to the question, so the same one can appear
 * twice under a product.
 */
export const writeAnswer = (random: Random) => random.pick(ANSWERS);
