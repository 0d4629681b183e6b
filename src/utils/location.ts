const KILOMETRES_PER_MILE = 1.609344;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** Great-circle distance, by the spherical law of cosines. */
const arcInMiles = (lat1: number, lon1: number, lat2: number, lon2: number): number => {
  const [first, second] = [toRadians(lat1), toRadians(lat2)];
  const cosine =
    Math.sin(first) * Math.sin(second) +
    Math.cos(first) * Math.cos(second) * Math.cos(toRadians(lon1 - lon2));
  // For identical points, rounding errors can result in a cosine above 1, for which `acos` is NaN.
  const degrees = (Math.acos(Math.min(cosine, 1)) * 180) / Math.PI;
  return degrees * 60 * 1.1515;
};

type Degrees = number | string;

/** Distance in kilometres for the unit "K", in miles for any other. */
export const getDistanceBetween = (
  lat1: Degrees,
  lon1: Degrees,
  lat2: Degrees,
  lon2: Degrees,
  unit?: string,
): number => {
  const [fromLat, fromLon, toLat, toLon] = [lat1, lon1, lat2, lon2].map(Number);
  if (fromLat === toLat && fromLon === toLon) {
    return 0;
  }
  const miles = arcInMiles(fromLat, fromLon, toLat, toLon);
  return unit === 'K' ? miles * KILOMETRES_PER_MILE : miles;
};

/** Distance in kilometres. */
export const getLocationDistance = (lat1: Degrees, lon1: Degrees, lat2: Degrees, lon2: Degrees): number =>
  getDistanceBetween(lat1, lon1, lat2, lon2, 'K');
