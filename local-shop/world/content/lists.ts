/*
 * Supplies two fixed lists: countries with their phone prefixes, and the tree of subjects for a
 * customer's request. Countries are written as short tuples and turned into objects, with `active`
 * worked out from the code: CH is inactive, the rest are active. Subjects form one flat array in
 * which a row names its parent by id, so the tree exists only through these references.
 */
import type {Country, CrmSubjects} from '../../../src/models/content';

/** Countries that parcels can go to. Romania isn't one of them: the app puts it first by itself. */
export const countries: Country[] = [
  ['AT', 'Austria', '+43'],
  ['BE', 'Belgia', '+32'],
  ['BG', 'Bulgaria', '+359'],
  ['CZ', 'Cehia', '+420'],
  ['FR', 'Franța', '+33'],
  ['DE', 'Germania', '+49'],
  ['GR', 'Grecia', '+30'],
  ['IT', 'Italia', '+39'],
  ['PL', 'Polonia', '+48'],
  ['ES', 'Spania', '+34'],
  ['NL', 'Țările de Jos', '+31'],
  ['HU', 'Ungaria', '+36'],
  ['CH', 'Elveția', '+41'],
].map(([code, name, phone_prefix]) => ({code, name, phone_prefix, active: code !== 'CH'}));

type Subject = CrmSubjects['types'][number];
/**
 * Without a parent the row is a root. Level is given by hand and not derived from the parent, so
 * both have to be changed together when a row moves.
 */
const subject = (SubjectId: string, Title: string, Level: number, parent: string | null = null): Subject => ({
  SubjectId,
  Title,
  Level,
  ParentSubjectId: parent,
});

/**
 * Each ParentSubjectId must be the SubjectId of another row: c111 leads to c11, and that to c1.
 * Level is not the depth in the tree: c411 has level 3 directly below c4, and its child c4111 has
 * level 3 as well.
 */
export const subjects: CrmSubjects = {
  levels: {
    fields: [
      {field: 'InteractionType', label: 'Subiect', level: 1},
      {field: 'InteractionMotive', label: 'Motiv', level: 2},
      {field: 'InteractionSubmotive', label: 'Detalii', level: 3},
      {field: 'InteractionOrigin', label: 'Origine', level: 0},
    ],
  },
  types: [
    subject('c1', 'Comanda mea', 1),
    subject('c2', ' Garanție și service ', 1),
    subject('c3', 'Facturi și plăți', 1),
    subject('c4', 'Altă întrebare', 1),
    subject('c11', 'Livrare', 2, 'c1'),
    subject('c12', 'Anulare sau modificare', 2, 'c1'),
    subject('c21', 'Produs defect', 2, 'c2'),
    subject('c22', 'Stadiul reparației', 2, 'c2'),
    subject('c31', 'Factură', 2, 'c3'),
    subject('c111', 'Comanda întârzie', 3, 'c11'),
    subject('c112', 'Colet deteriorat', 3, 'c11'),
    subject('c121', 'Vreau să anulez comanda', 3, 'c12'),
    subject('c122', 'Vreau altă adresă de livrare', 3, 'c12'),
    subject('c211', 'Nu pornește', 3, 'c21'),
    subject('c212', 'Face zgomot', 3, 'c21'),
    subject('c221', 'Durează mai mult de 15 zile', 3, 'c22'),
    subject('c311', 'Nu am primit factura', 3, 'c31'),
    // This one has no middle step of its own.
    {...subject('c40', 'Fără motiv', 2, 'c4'), IsFake: true},
    subject('c401', 'Întrebare generală', 3, 'c40'),
    // This one skips the middle level.
    subject('c411', 'Propuneri și felicitări', 3, 'c4'),
    subject('c4111', 'Pentru colegii din magazine', 3, 'c411'),
  ],
};
