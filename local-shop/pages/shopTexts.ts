/*
 * Holds the texts of the shop's pages as data. The fixed pages are keyed by their path without the
 * leading slash, and their content is finished HTML, built once when the module loads. The
 * subjects are kept as titles and lists of plain texts instead, so they still need a pass through
 * paragraphs before they can serve as a page's content. Looking up an unknown key in either record
 * gives undefined despite the declared type.
 */
import type {PageBridgeMessage} from '../../src/models/content';

/**
 * A page doesn't know its own address: in fixedPages the path is the key, so moving a page means
 * renaming its key and the links to it in other pages' content.
 */
export interface ShopPage {
  title: string;
  /** What the web shop calls this kind of page. */
  name: string;
  /**
   * Borrowed from the bridge message type, so its shape follows the app's model. None of the fixed
   * pages sets it.
   */
  params?: PageBridgeMessage['eventData']['pageParams'];
  /**
   * HTML, not plain text: 'suport-clienti' puts a list of links after its paragraph.
   */
  content: string;
}

/**
 * Has to stand above fixedPages, which calls it while the module loads. The texts are taken as
 * HTML, so a literal ampersand or angle bracket must be written as an entity. Without texts the
 * result is an empty string.
 */
export const paragraphs = (...texts: string[]) => texts.map(text => `<p>${text}</p>`).join('');

/** Pages at addresses of their own. */
export const fixedPages: Record<string, ShopPage> = {
  'suport-clienti': {
    title: 'Suport clienți',
    name: 'support',
    content: `${paragraphs('Cu ce te putem ajuta?')}<ul>
      <li><a href="/suport-clienti/eroare-actualizare-date">Nu pot actualiza datele contului</a></li>
      <li><a href="/pag/garantie">Garanții și service</a></li>
      <li><a href="/cont/comenzi">Comenzile mele</a></li>
      <li><a href="/magazine/">Magazinele noastre</a></li>
      <li><a href="/contact/">Scrie-ne</a></li></ul>`,
  },
  'suport-clienti/eroare-actualizare-date': {
    title: 'Actualizarea datelor',
    name: 'customer-support/category',
    content: paragraphs(
      'Adresa de e-mail se schimbă numai după ce confirmi linkul primit pe adresa nouă.',
      'Dacă linkul a expirat, salvează din nou datele din cont.',
    ),
  },
  'despre-noi': {
    title: 'Despre noi',
    name: 'about-us',
    content: paragraphs(
      'Vindem electronice și electrocasnice din 1998, în magazine din toată țara și online.',
      'Peste 3.000 de colegi montează, livrează și răspund la telefon pentru tine.',
    ),
  },
  'tax-free/pag': {
    title: 'Tax free',
    name: 'cms/page',
    content: paragraphs('Dacă locuiești în afara Uniunii Europene, recuperezi TVA-ul la ieșirea din țară.'),
  },
  'solutii-finantare/credit-online': {
    title: 'Rate online',
    name: 'financing/loans/online',
    content: paragraphs('Alegi rata, completezi cererea și primești răspunsul în câteva minute.'),
  },
  'solutii-finantare/credit-consum-traditional': {
    title: 'Credit în magazin',
    name: 'financing/loans/offline',
    content: paragraphs('Vino cu buletinul: un coleg te ajută cu actele pe loc.'),
  },
  'solutii-finantare/sisteme-rate-valabile-pentru-posesorii-cardurilor-credit': {
    title: 'Carduri de credit',
    name: 'financing/credit-cards',
    content: paragraphs('Până la 24 de rate fără dobândă cu cardurile partenere.'),
  },
};

/** What `/pag/{subject}` tells. */
export const subjects: Record<string, {title: string; texts: string[]}> = {
  garantie: {
    title: 'Garanții și service',
    texts: [
      'Orice produs are garanție de 24 de luni, iar electrocasnicele mari înregistrate în cont au 5 ani.',
      'Păstrează factura: o găsești oricând în cont, la comenzile tale.',
      'Aparatele mici le preia curierul, pe cele mari le reparăm la tine acasă.',
    ],
  },
  livrare: {
    title: 'Livrare',
    texts: [
      'Comenzile confirmate până la ora 16 pleacă în aceeași zi. Transportul este gratuit de la 500 de lei.',
      'Produsele grele ajung până la ușa casei, în ziua pe care o alegi.',
    ],
  },
  retur: {
    title: 'Retur',
    texts: [
      'Ai 30 de zile să te răzgândești, fără să spui de ce.',
      'Completezi cererea din cont, curierul preia coletul, iar banii se întorc în cel mult 14 zile.',
    ],
  },
};
