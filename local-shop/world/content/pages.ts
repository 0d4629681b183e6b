/*
 * Holds the shop's static texts as HTML strings, keyed by page address or block code. Small
 * helpers nest into each other: paragraph and list wrap strings, page puts such parts under a
 * heading, and legal frames its texts with a shared date line and closing links. Everything is
 * assembled once, when the module loads. Texts are inserted as they are, so markup in them takes
 * effect.
 */
import {readSettings} from '../../core/settings';

/**
 * Has to stand above MAIL and contentPages, which use the name while the module is still being
 * evaluated.
 */
const {shopName} = readSettings();
/**
 * Only the case of the name changes, so the name must be usable in a mail address as it stands.
 */
const MAIL = `contact@${shopName.toLowerCase()}.example`;

/**
 * The parts must already be HTML blocks, because they are joined with nothing between them.
 * Without parts, the heading stands alone.
 */
const page = (title: string, ...parts: string[]) => `<h2>${title}</h2>${parts.join('')}`;
/**
 * Also passed straight to map in legal, which hands over the index as a second argument. That is
 * ignored as long as this function takes one parameter.
 */
const paragraph = (text: string) => `<p>${text}</p>`;
/**
 * The empty separator matters: an array put into a template string directly would show commas
 * between the items.
 */
const list = (...items: string[]) => `<ul>${items.map(item => `<li>${item}</li>`).join('')}</ul>`;

/**
 * Takes bare texts, unlike page, and wraps each in a paragraph itself; passing the result of
 * paragraph would nest one in another. Two texts give a heading and five paragraphs: the date,
 * both texts, the link to the data page with the mail address, and the link about disputes.
 */
const legal = (title: string, ...texts: string[]) =>
  page(
    title,
    '<p style="font-size: 1pc">Ultima actualizare: 1 decembrie 2026.</p>',
    ...texts.map(paragraph),
    paragraph(
      `Vezi și <a href="/protectia-datelor-caracter-personal">cum folosim datele</a> sau scrie-ne la <a href="mailto:${MAIL}">${MAIL}</a>.`,
    ),
    paragraph(
      'Litigiile se pot soluționa și prin <a href="https://consumatori.example/sal">platforma de soluționare alternativă</a>.',
    ),
  );

/** Pages that the app draws itself, by their address. */
export const contentPages: Record<string, string> = {
  'termeni-conditii': legal(
    'Termeni și condiții',
    '<b>1. Comanda.</b> Comanda este înregistrată în momentul în care primești numărul ei pe e-mail.',
    '<b>2. Prețuri.</b> Prețurile includ TVA. Transportul se afișează înainte de trimiterea comenzii.',
    '<b>3. Retur.</b> Poți returna produsele în 30 de zile de la primire, fără să spui de ce.',
    '<b>4. Garanție.</b> Garanția comercială este de 24 de luni, dacă pagina produsului nu spune altfel.',
  ),
  'protectia-datelor-caracter-personal': legal(
    'Protecția datelor cu caracter personal',
    'Păstrăm numai datele de care avem nevoie ca să-ți livrăm comenzile și să respectăm garanțiile.',
    'Poți cere oricând o copie a datelor tale sau ștergerea contului.',
  ),
  'securitatea-protectia-datelor-caracter-personal': legal(
    'Securitatea datelor',
    'Plățile sunt procesate de parteneri certificați, iar datele cardului nu ajung la noi.',
  ),
  'politica-utilizare-cookie': legal(
    'Politica de utilizare cookie',
    'Cookie-urile necesare țin minte coșul și autentificarea. Pe celelalte le folosim doar cu acordul tău.',
  ),
  'informatii-privind-deee': legal(
    'Informații privind DEEE',
    'Echipamentele electrice vechi nu se aruncă la gunoi. Le preluăm gratuit la livrarea unuia nou.',
  ),
  'date-identificare-ale-societatii': legal(
    'Date de identificare',
    `${shopName} Retail SA, J40/1000/1998, RO 10000010, Șos. Virtuții 148, București.`,
  ),
  ecotic: legal('Reciclare', 'Din 2007 am colectat împreună peste 90.000 de tone de aparate vechi.'),
  'garantie-extinsa': page(
    'Extra garanție',
    paragraph(
      'Prelungește garanția cu 1, 2 sau 3 ani. Reparațiile sunt gratuite, iar dacă produsul nu poate fi reparat primești altul.',
    ),
    list('Fără costuri ascunse', 'Transport inclus la service', 'Valabilă în orice magazin'),
  ),
  'mobile-protect': page(
    'Mobile Protect',
    paragraph('Acoperă spargerea ecranului și contactul cu lichide, o dată pe an.'),
    list('Aprobare în 24 de ore', 'Telefon la schimb pe durata reparației'),
  ),
  instalare: page(
    'Serviciu de instalare',
    paragraph('Montăm, reglăm și luăm ambalajele cu noi. Programarea se face telefonic după livrare.'),
  ),
  'de-2x-diferenta': page(
    '2x diferența',
    paragraph('Dacă găsești același produs mai ieftin în 14 zile, îți dăm înapoi de două ori diferența.'),
  ),
  'procedura-retur': page(
    'Procedura de retur',
    list('Completezi cererea din cont', 'Curierul preia coletul', 'Primești banii în cel mult 14 zile'),
  ),
  'termeni-livrare': page(
    'Livrare',
    paragraph(
      'Comenzile confirmate până la ora 16 pleacă în aceeași zi. Produsele mari se livrează la ușa casei.',
    ),
  ),
};

/**
 * Built with paragraph alone, so these fragments have no heading, unlike the pages above. Their
 * keys are codes, not addresses.
 */
export const contentBlocks: Record<string, string> = {
  velmar_catalog_product_services: paragraph('Servicii disponibile împreună cu acest produs.'),
  donatie_checkout_info_new: paragraph(
    'Suma ajunge integral la <b>Fundația Copiii Pădurii</b>, pentru rechizite și ateliere în școlile de la sate.',
  ),
};
