import {maskAddress} from '@/utils/maskAddress';

const WEB_ADDRESS = /\bhttps?:\/\/[^\s"'<>]+/gi;

/** A copy of the report in which no address carries a query, a token or a phone number. */
export function maskAddresses<Report>(report: Report): Report {
  if (typeof report === 'string') {
    return report.replace(WEB_ADDRESS, maskAddress) as Report;
  }
  if (Array.isArray(report)) {
    return report.map(maskAddresses) as Report;
  }
  if (report !== null && typeof report === 'object' && Object.getPrototypeOf(report) === Object.prototype) {
    return Object.fromEntries(
      Object.entries(report).map(([key, value]) => [key, maskAddresses(value)]),
    ) as Report;
  }
  return report;
}
