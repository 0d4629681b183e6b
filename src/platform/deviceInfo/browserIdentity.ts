/**
 * Turns a user agent string into the names and versions of a browser and a system. The same text
 * runs through two tables, whose rows are tried from the top until a pattern fits, so their order
 * is part of the result.
 */
interface BrowserIdentity {
  browserName: string;
  browserVersion: string;
  systemName: string;
  systemVersion: string;
}

/** The first match wins, because most user agents also contain the names of other browsers. */
const BROWSERS: [name: string, version: RegExp][] = [
  ['Edge', /Edg(?:e|A|iOS)?\/([\d.]+)/],
  ['Opera', /OPR\/([\d.]+)/],
  ['Samsung Internet', /SamsungBrowser\/([\d.]+)/],
  ['Firefox', /(?:Firefox|FxiOS)\/([\d.]+)/],
  ['Chrome', /(?:Chrome|CriOS)\/([\d.]+)/],
  ['Safari', /Version\/([\d.]+).*Safari/],
];

/**
 * Android comes before Linux and iOS before macOS, because their user agents also contain "Linux"
 * and "like Mac OS X".
 */
const SYSTEMS: [name: string, version: RegExp][] = [
  ['Android', /Android ?([\d.]*)/],
  ['iOS', /(?:iPhone|iPad|iPod).*? OS ([\d_]+)/],
  ['Windows', /Windows NT ?([\d.]*)/],
  ['macOS', /Mac OS X ?([\d_.]*)/],
  ['Linux', /Linux()/],
];

function firstMatch(table: [string, RegExp][], userAgent: string): [name: string, version: string] {
  for (const [name, version] of table) {
    const match = version.exec(userAgent);
    if (match) {
      // iOS writes "17_4", which becomes "17.4".
      return [name, (match[1] ?? '').replaceAll('_', '.')];
    }
  }
  return ['Browser', ''];
}

export function identifyBrowser(userAgent: string): BrowserIdentity {
  const [browserName, browserVersion] = firstMatch(BROWSERS, userAgent);
  const [systemName, systemVersion] = firstMatch(SYSTEMS, userAgent);
  return {browserName, browserVersion, systemName, systemVersion};
}
