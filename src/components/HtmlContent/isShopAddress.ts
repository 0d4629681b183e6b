import {buildSettings} from '@/config/buildSettings';

const hostOf = (address: string) => /^https?:\/\/([^/?#\\@]+)(?:[/?#]|$)/i.exec(address)?.[1].toLowerCase();

const SHOP_HOSTS = [
  hostOf(buildSettings.BASE_URL),
  buildSettings.DOMAIN_BASE_URL,
  buildSettings.SECOND_DOMAIN_BASE_URL,
].filter(host => !!host) as string[];

/** Whether an address lies on the shop's own domain. One that hides its host behind a user name does not. */
export function isShopAddress(address: string): boolean {
  const host = hostOf(address);
  return !!host && SHOP_HOSTS.some(shopHost => host === shopHost || host.endsWith(`.${shopHost}`));
}
