export type Locality = {
  id: number;
  diacritice: string; // the name, ş and ţ with cedilla
  judet: string; // the county as its region's `url_key` has it
  auto: string; // the county's registration code
  populatie: number;
  lat: number;
  lng: number;
};

type Row = [name: string, population: number, latitude: number, longitude: number];
type County = {judet: string; auto: string; localitati: Row[]};

// Required, not imported: working out the type of thousands of rows would slow every type check down.
const counties = require('./localities.json') as County[];

/**
 * The places of Romania with at least a thousand inhabitants, by county.
 * Made from the GeoNames gazetteer (geonames.org), licensed under CC BY 4.0.
 */
export const localitiesList: readonly Locality[] = counties
  .flatMap(({judet, auto, localitati}) =>
    localitati.map(([diacritice, populatie, lat, lng]) => ({diacritice, judet, auto, populatie, lat, lng})),
  )
  .map((locality, index) => ({id: index + 1, ...locality}));
