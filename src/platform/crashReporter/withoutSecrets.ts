import {maskAddress} from '@/utils/maskAddress';

const WEB_ADDRESS = /\bhttps?:\/\/[^\s"'<>]+/gi;
const SECRET_NAME = /token|password|authorization/i;

const isPlainRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  [Object.prototype, null].includes(Object.getPrototypeOf(value));

/**
 * A copy for a report: no address carries a query, a token or a phone number, and of an error only name and message are
 * left. The error of a request holds the whole request, with the customer's token among its headers.
 */
export function withoutSecrets<Report>(report: Report): Report {
  if (typeof report === 'string') {
    return report.replace(WEB_ADDRESS, maskAddress) as Report;
  }
  if (report instanceof Error) {
    return withoutSecrets(`${report.name}: ${report.message}`) as Report;
  }
  if (Array.isArray(report)) {
    return report.map(withoutSecrets) as Report;
  }
  if (isPlainRecord(report)) {
    const members = Object.entries(report).map(([name, value]) => [
      name,
      typeof value === 'string' && SECRET_NAME.test(name) ? '***' : withoutSecrets(value),
    ]);
    return Object.fromEntries(members) as Report;
  }
  return report;
}
