import type {City, Region, ScheduleEntry, Store} from '../../src/models/stores';

// County names keep the cedilla letters of the back office (ş, ţ); the key is the same name in plain letters.
// The list is in the order shown, and the ids follow it: Bucureşti is 287.
const FIRST_REGION_ID = 278;

type County = {name: string; code: string; localities: string[]};

const county = (name: string, code: string, localities: string): County => ({
  name,
  code,
  localities: localities.split(', '),
});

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

export const regions: Region[] = COUNTIES.map(({name}, index) => ({
  id: FIRST_REGION_ID + index,
  name,
  url_key: plainLetters(name),
}));

export const countyCodes: Record<string, string> = Object.fromEntries(
  COUNTIES.map(({name, code}) => [name, code]),
);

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
  return text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
}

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

export const findRegion = (name: string | undefined) => regions.find(region => samePlace(region.name, name));

/** Localities outside the courier's usual rounds pay a little more for transport. */
export const FAR_LOCALITY = {region: 'Tulcea', city: 'Sulina', tax: 1550};

const DAY_NAMES = ['Luni', 'Marti', 'Miercuri', 'Joi', 'Vineri', 'Sambata', 'Duminica'];

function schedule(...hours: string[]): ScheduleEntry[] {
  return DAY_NAMES.map((day_name, index) => {
    const [opening_hours, closing_hours] = hours[index] === '-' ? ['-', '-'] : hours[index].split('~');
    return {day: String(index + 1) as ScheduleEntry['day'], day_name, opening_hours, closing_hours};
  });
}

const everyDay = (hours: string) => schedule(hours, hours, hours, hours, hours, hours, hours);
const weekAndWeekend = (week: string, saturday: string, sunday: string) =>
  schedule(week, week, week, week, week, saturday, sunday);

/** The one store with the same number in both systems: store consultants are found by the back-office number. */
export const CONSULTANT_STORE_ID = 120;

type StoreSeed = [
  id: number,
  erpId: number,
  name: string,
  county: string,
  address: string,
  latitude: string,
  longitude: string,
  phone: string,
  manager: string,
  hours: ScheduleEntry[] | undefined,
];

const STORES: StoreSeed[] = [
  [
    1,
    101,
    'Bucureşti Pipera',
    'Bucureşti',
    'Bd. Dimitrie Pompeiu 24, Sector 2',
    '44.4796',
    '26.1148',
    '0213081001',
    'Irina Dobre',
    everyDay('10:00~22:00'),
  ],
  [
    2,
    102,
    'Bucureşti Unirii',
    'Bucureşti',
    'Piaţa Unirii 3, Sector 3',
    '44.4275',
    '26.1040',
    '0213081002',
    'Cătălin Munteanu',
    weekAndWeekend('09:00~21:00', '10:00~21:00', '10:00~18:00'),
  ],
  [
    3,
    103,
    'Bucureşti Militari',
    'Bucureşti',
    'Bd. Iuliu Maniu 244, Sector 6',
    '44.4339',
    '25.9867',
    '0213081003',
    'Oana Radu',
    everyDay('10:00~22:00'),
  ],
  [
    4,
    104,
    'Bucureşti Titan',
    'Bucureşti',
    'Str. Liviu Rebreanu 6, Sector 3',
    '44.4202',
    '26.1603',
    '021.308.10.04',
    'Dan Ilie',
    schedule(
      '10:00~21:00',
      '10:00~21:00',
      '12:00~21:00',
      '10:00~21:00',
      '10:00~21:00',
      '10:00~21:00',
      '10:00~20:00',
    ),
  ],
  [
    CONSULTANT_STORE_ID,
    CONSULTANT_STORE_ID,
    'Bucureşti Cotroceni',
    'Bucureşti',
    'Bd. Vasile Milea 7, Sector 6',
    '44.4322',
    '26.0524',
    '0213081020',
    'Mihaela Stoica',
    everyDay('10:00~22:00'),
  ],
  [
    6,
    106,
    'Otopeni',
    'Ilfov',
    'Calea Bucureştilor 224, Otopeni',
    '44.5502',
    '26.0735',
    '0213081006',
    'George Barbu',
    weekAndWeekend('09:00~21:00', '09:00~20:00', '-'),
  ],
  [
    7,
    107,
    'Cluj-Napoca Zorilor',
    'Cluj',
    'Str. Observatorului 34',
    '46.7553',
    '23.5859',
    '0264401007',
    'Andrei Pop',
    everyDay('10:00~22:00'),
  ],
  [
    8,
    108,
    'Cluj-Napoca Gării',
    'Cluj',
    'Str. Traian 12',
    '46.7821',
    '23.5930',
    '0264401008',
    'Ioana Mureşan',
    weekAndWeekend('09:00~20:00', '10:00~18:00', '-'),
  ],
  [
    9,
    109,
    'Turda',
    'Cluj',
    'Str. Libertăţii 41',
    '46.5714',
    '23.7852',
    '0264401009',
    'Vlad Moldovan',
    undefined,
  ],
  [
    10,
    110,
    'Iaşi Copou',
    'Iaşi',
    'Bd. Carol I 48',
    '47.1806',
    '27.5680',
    '0232.111.222',
    'Raluca Ciobanu',
    everyDay('10:00~21:00'),
  ],
  [
    11,
    111,
    'Iaşi Tudor',
    'Iaşi',
    'Şos. Nicolina 57',
    '47.1446',
    '27.5796',
    '0232401011',
    'Bogdan Rusu',
    weekAndWeekend('10:00~21:00', '10:00~20:00', '10:00~18:00'),
  ],
  [
    12,
    112,
    'Timişoara Torontal',
    'Timiş',
    'Calea Torontalului 69',
    '45.7758',
    '21.2170',
    '0256401012',
    'Adina Popa',
    everyDay('10:00~22:00'),
  ],
  [
    13,
    113,
    'TIMISOARA TORONTAL',
    'Timiş',
    'Calea Torontalului 94, depozit',
    '45.7812',
    '21.2109',
    '0256401013',
    'Sorin Lazăr',
    weekAndWeekend('08:00~18:00', '09:00~14:00', '-'),
  ],
  [
    14,
    114,
    'Constanţa Tomis',
    'Constanţa',
    'Bd. Tomis 391',
    '44.2064',
    '28.6306',
    '0241401014',
    'Elena Dumitrescu',
    everyDay('10:00~22:00'),
  ],
  [
    15,
    115,
    'Braşov Tractorul',
    'Braşov',
    'Str. Turnului 5',
    '45.6640',
    '25.6153',
    '0268401015',
    'Radu Neagu',
    everyDay('10:00~22:00'),
  ],
  [
    16,
    116,
    'Craiova Centru',
    'Dolj',
    'Calea Bucureşti 25',
    '44.3190',
    '23.8046',
    '0251401016',
    'Simona Preda',
    weekAndWeekend('09:00~20:00', '09:00~18:00', '10:00~16:00'),
  ],
  [
    17,
    117,
    'Galaţi Faleză',
    'Galaţi',
    'Bd. George Coşbuc 251',
    '45.4372',
    '28.0296',
    '0236401017',
    'Marius Toma',
    everyDay('10:00~21:00'),
  ],
  [
    18,
    118,
    'Oradea Nufărul',
    'Bihor',
    'Str. Nufărului 30',
    '47.0331',
    '21.9490',
    '0259401018',
    'Diana Bota',
    everyDay('10:00~21:00'),
  ],
  [
    19,
    119,
    'Sibiu Ştrand',
    'Sibiu',
    'Str. Şcoala de Înot 2',
    '45.7810',
    '24.1520',
    '0269401019',
    'Cosmin Avram',
    everyDay('10:00~21:00'),
  ],
  [
    21,
    121,
    'Ploieşti Nord',
    'Prahova',
    'Str. Gheorghe Grigore Cantacuzino 298',
    '44.9632',
    '26.0118',
    '0244401021',
    'Alina Matei',
    weekAndWeekend('10:00~21:00', '10:00~21:00', '10:00~19:00'),
  ],
  [
    22,
    122,
    'Suceava Burdujeni',
    'Suceava',
    'Calea Unirii 27',
    '47.6672',
    '26.2741',
    '0230401022',
    'Paul Gavril',
    everyDay('09:00~21:00'),
  ],
];

const WITHOUT_SHIP_TO_STORE = [9, 13];
const WITHOUT_MAP_TITLE = 16;

/** A caravan that sells display units at fairs: it belongs to no county. */
const caravan: Store = {
  id: 23,
  erp_id: 123,
  name: 'Caravana Outlet',
  meta_title: 'Caravana Outlet',
  address: 'Program itinerant, vezi pagina magazinului',
  latitude: '45.1000',
  longitude: '25.4500',
  region_id: 999,
  region_name: 'Itinerant',
  customer_ship_to_store: false,
  schedule: weekAndWeekend('-', '10:00~18:00', '10:00~16:00'),
  phone: '0213081023',
  first_name: 'Tudor',
  last_name: 'Enache',
};

export const stores: Store[] = [
  ...STORES.map(
    ([id, erp_id, name, countyName, address, latitude, longitude, phone, manager, hours]): Store => {
      const region = findRegion(countyName)!;
      const [first_name, last_name] = manager.split(' ');
      return {
        id,
        erp_id,
        name,
        meta_title: id === WITHOUT_MAP_TITLE ? '' : `Magazin ${name}`,
        address,
        latitude,
        longitude,
        region_id: region.id,
        region_name: region.name,
        customer_ship_to_store: !WITHOUT_SHIP_TO_STORE.includes(id),
        ...(hours && {schedule: hours}),
        phone,
        first_name,
        last_name,
        credit_emails: `credite.${erp_id}@magazin.example`,
      };
    },
  ),
  caravan,
];

export const findStoreByErpId = (erpId: number | string | undefined) =>
  stores.find(store => String(store.erp_id) === String(erpId));
