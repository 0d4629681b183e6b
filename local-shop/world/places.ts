/*
 * Holds the counties with their codes and localities, and derives region and city records from
 * them. Ids come from positions in the list, so the way back from a region id to its county is a
 * subtraction and needs no table. Names are compared without diacritics and in lower case, so
 * either spelling of a Romanian letter finds the same place.
 */
import type {City, Region} from '../../src/models/stores';

// County names keep the cedilla letters of the back office (ş, ţ); the key is the same name in plain letters.
// The list is in the order shown, and the ids follow it: Bucureşti is 287.
const FIRST_REGION_ID = 278;

type County = {name: string; code: string; localities: string[]};

/**
 * The separator is a comma with one space. Without the space two localities would merge into one
 * name; single spaces and hyphens inside a name are kept.
 */
const county = (name: string, code: string, localities: string): County => ({
  name,
  code,
  localities: localities.split(', '),
});

/**
 * Positions are part of the data. Cluj stands at index 13 and so has id 278 + 13 = 291; inserting
 * a county before it would shift its id and those of all its cities. New localities at the end of
 * a county leave the existing ids alone.
 */
const COUNTIES: County[] = [
  county(
    'Alba',
    'AB',
    'Alba Iulia, Abrud, Aiud, Baia de Arieş, Blaj, Câmpeni, Ciugud, Cugir, Ocna Mureş, Sebeş, Teiuş, Zlatna',
  ),
  county(
    'Arad',
    'AR',
    'Arad, Chişineu-Criş, Curtici, Ineu, Lipova, Nădlac, Pâncota, Pecica, Sântana, Sebiş, Vladimirescu',
  ),
  county(
    'Argeş',
    'AG',
    'Piteşti, Bradu, Câmpulung, Costeşti, Curtea de Argeş, Mioveni, Ştefăneşti, Topoloveni',
  ),
  county(
    'Bacău',
    'BC',
    'Bacău, Buhuşi, Comăneşti, Dărmăneşti, Mărgineni, Moineşti, Oneşti, Slănic-Moldova, Târgu Ocna',
  ),
  county(
    'Bihor',
    'BH',
    'Oradea, Aleşd, Beiuş, Marghita, Nucet, Salonta, Sânmartin, Săcueni, Ştei, Valea lui Mihai, Vaşcău',
  ),
  county('Bistriţa-Năsăud', 'BN', 'Bistriţa, Beclean, Năsăud, Prundu Bârgăului, Sângeorz-Băi'),
  county('Botoşani', 'BT', 'Botoşani, Bucecea, Darabani, Dorohoi, Flămânzi, Săveni, Ştefăneşti'),
  county(
    'Braşov',
    'BV',
    'Braşov, Codlea, Cristian, Făgăraş, Ghimbav, Hărman, Predeal, Râşnov, Rupea, Săcele, Sânpetru, Victoria, Zărneşti',
  ),
  county('Brăila', 'BR', 'Brăila, Chiscani, Făurei, Ianca, Însurăţei'),
  county(
    'Bucureşti',
    'B',
    'BUCURESTI SECTOR 1, BUCURESTI SECTOR 2, BUCURESTI SECTOR 3, BUCURESTI SECTOR 4, BUCURESTI SECTOR 5, BUCURESTI SECTOR 6',
  ),
  county('Buzău', 'BZ', 'Buzău, Mărăcineni, Nehoiu, Pătârlagele, Pogoanele, Râmnicu Sărat'),
  county(
    'Caraş-Severin',
    'CS',
    'Reşiţa, Anina, Băile Herculane, Bocşa, Caransebeş, Moldova Nouă, Oraviţa, Oţelu Roşu',
  ),
  county('Călăraşi', 'CL', 'Călăraşi, Budeşti, Fundulea, Lehliu Gară, Modelu, Olteniţa'),
  county(
    'Cluj',
    'CJ',
    'Cluj-Napoca, Apahida, Baciu, Câmpia Turzii, Dej, Floreşti, Gherla, Gilău, Huedin, Turda',
  ),
  county(
    'Constanţa',
    'CT',
    'Constanţa, Cernavodă, Eforie, Hârşova, Mangalia, Medgidia, Murfatlar, Năvodari, Negru Vodă, Ovidiu, Techirghiol, Valu lui Traian',
  ),
  county('Covasna', 'CV', 'Sfântu Gheorghe, Baraolt, Covasna, Întorsura Buzăului, Târgu Secuiesc'),
  county('Dâmboviţa', 'DB', 'Târgovişte, Fieni, Găeşti, Moreni, Pucioasa, Răcari, Titu'),
  county('Dolj', 'DJ', 'Craiova, Băileşti, Bechet, Calafat, Dăbuleni, Filiaşi, Podari, Segarcea'),
  county('Galaţi', 'GL', 'Galaţi, Bereşti, Smârdan, Tecuci, Târgu Bujor'),
  county('Giurgiu', 'GR', 'Giurgiu, Bolintin-Vale, Joiţa, Mihăileşti'),
  county(
    'Gorj',
    'GJ',
    'Târgu Jiu, Bumbeşti-Jiu, Motru, Novaci, Rovinari, Târgu Cărbuneşti, Ţicleni, Tismana, Turceni',
  ),
  county(
    'Harghita',
    'HR',
    'Miercurea Ciuc, Băile Tuşnad, Bălan, Borsec, Cristuru Secuiesc, Gheorgheni, Odorheiu Secuiesc, Topliţa, Vlăhiţa',
  ),
  county(
    'Hunedoara',
    'HD',
    'Deva, Brad, Călan, Haţeg, Hunedoara, Lupeni, Orăştie, Petrila, Petroşani, Simeria, Vulcan',
  ),
  county('Ialomiţa', 'IL', 'Slobozia, Amara, Căzăneşti, Feteşti, Fierbinţi-Târg, Ţăndărei, Urziceni'),
  county(
    'Iaşi',
    'IS',
    'Iaşi, Hârlău, Miroslava, Paşcani, Podu Iloaiei, Rediu, Târgu Frumos, Tomeşti, Valea Lupului',
  ),
  county(
    'Ilfov',
    'IF',
    'Voluntari, Afumaţi, Baloteşti, Bragadiru, Buftea, Chiajna, Chitila, Corbeanca, Măgurele, Otopeni, Pantelimon, Popeşti-Leordeni, Snagov, Tunari',
  ),
  county(
    'Maramureş',
    'MM',
    'Baia Mare, Baia Sprie, Borşa, Cavnic, Recea, Seini, Sighetu Marmaţiei, Târgu Lăpuş, Vişeu de Sus',
  ),
  county('Mehedinţi', 'MH', 'Drobeta-Turnu Severin, Baia de Aramă, Orşova, Strehaia, Vânju Mare'),
  county(
    'Mureş',
    'MS',
    'Târgu Mureş, Iernut, Luduş, Reghin, Sângeorgiu de Mureş, Sighişoara, Sovata, Târnăveni',
  ),
  county('Neamţ', 'NT', 'Piatra-Neamţ, Bicaz, Roman, Roznov, Săvineşti, Târgu Neamţ'),
  county('Olt', 'OT', 'Slatina, Balş, Caracal, Corabia, Drăgăneşti-Olt, Piatra-Olt, Scorniceşti'),
  county(
    'Prahova',
    'PH',
    'Ploieşti, Azuga, Băicoi, Blejoi, Boldeşti-Scăeni, Breaza, Buşteni, Câmpina, Comarnic, Mizil, Sinaia, Urlaţi, Vălenii de Munte',
  ),
  county('Satu Mare', 'SM', 'Satu Mare, Ardud, Carei, Livada, Negreşti-Oaş, Tăşnad'),
  county('Sălaj', 'SJ', 'Zalău, Cehu Silvaniei, Crasna, Jibou, Şimleu Silvaniei'),
  county(
    'Sibiu',
    'SB',
    'Sibiu, Agnita, Avrig, Cisnădie, Copşa Mică, Dumbrăveni, Mediaş, Ocna Sibiului, Săliştea, Şelimbăr, Tălmaciu',
  ),
  county(
    'Suceava',
    'SV',
    'Suceava, Câmpulung Moldovenesc, Fălticeni, Gura Humorului, Rădăuţi, Siret, Şcheia, Vatra Dornei, Vicovu de Sus',
  ),
  county('Teleorman', 'TR', 'Alexandria, Roşiorii de Vede, Turnu Măgurele, Videle, Zimnicea'),
  county(
    'Timiş',
    'TM',
    'Timişoara, Buziaş, Deta, Dumbrăviţa, Făget, Ghiroda, Giroc, Jimbolia, Lugoj, Moşniţa Nouă, Recaş, Sânnicolau Mare',
  ),
  county('Tulcea', 'TL', 'Tulcea, Babadag, Isaccea, Măcin, Sulina'),
  county('Vaslui', 'VS', 'Vaslui, Bârlad, Huşi, Murgeni, Negreşti'),
  county(
    'Vâlcea',
    'VL',
    'Râmnicu Vâlcea, Băbeni, Băile Govora, Băile Olăneşti, Călimăneşti, Drăgăşani, Horezu',
  ),
  county('Vrancea', 'VN', 'Focşani, Adjud, Mărăşeşti, Odobeşti, Panciu'),
];

/**
 * Unlike the city keys, these keep capitals and spaces: Argeş becomes Arges, and Satu Mare stays
 * Satu Mare.
 */
export const regions: Region[] = COUNTIES.map(({name}, index) => ({
  id: FIRST_REGION_ID + index,
  name,
  url_key: plainLetters(name),
}));

/**
 * The keys are the exact names with cedilla letters, so a name typed with a comma below finds
 * nothing here. Passing it through findRegion first gives the spelling that this record uses.
 */
export const countyCodes: Record<string, string> = Object.fromEntries(
  COUNTIES.map(({name, code}) => [name, code]),
);

/**
 * Returns undefined for an id outside the list. For 287 the index is 9, so the cities are those of
 * Bucureşti: the second gets id 287 * 100 + 1 = 28701 and the key bucuresti-sector-2. Ids stay
 * unique as long as no county has more than 100 localities.
 */
export function citiesOf(regionId: number): City[] | undefined {
  const found = COUNTIES[regionId - FIRST_REGION_ID];
  return found?.localities.map((name, index) => ({
    id: regionId * 100 + index,
    name,
    url_key: plainLetters(name).toLowerCase().replace(/ /g, '-'),
  }));
}

/** Romanian letters in both of their forms (comma below and cedilla) become plain ones. */
export function plainLetters(text: string): string {
  // NFD splits a letter into its base and a combining mark, and the replacement drops the marks.
  // Both ş and ș end up as s, since the cedilla (U+0327) and the comma below (U+0326) lie in the
  // removed range. A letter that has no such split, such as ß, stays as it is.
  return text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
}

/**
 * A missing name counts as an empty one, so two missing names are the same place. Case and outer
 * spaces don't matter, but inner characters do: " CLUJ-NAPOCA " matches Cluj-Napoca, while Cluj
 * Napoca doesn't.
 */
export function samePlace(one: string | undefined, other: string | undefined): boolean {
  return (
    plainLetters(one ?? '')
      .trim()
      .toLowerCase() ===
    plainLetters(other ?? '')
      .trim()
      .toLowerCase()
  );
}

/**
 * A missing or blank name gives undefined, because no region has an empty name to match it.
 */
export const findRegion = (name: string | undefined) => regions.find(region => samePlace(region.name, name));

/** Localities outside the courier's usual rounds pay a little more for transport. */
export const FAR_LOCALITY = {region: 'Tulcea', city: 'Sulina', tax: 1550};
