import {capitalizeFirstLetter, removeNumberEndings} from '@/utils/text';

/** Parts of the shop's addresses that say what kind of page it is. */
const PAGE_KINDS = ['promo', 'shop', 'cpl', 'cpd', 'pag', 'brand'];

/**
 * What a screen reader says for a banner, whose texts are part of the picture: its target. "Black friday, tv" for
 * "/promo/black-friday/tv/", the domain for an address outside the shop.
 */
export function bannerLabel(link: string | null | undefined): string {
  const [, domain, path] = /^(?:\w+:\/\/([^/?#]+))?([^?#]*)/.exec(link ?? '') ?? [];
  const names = (path ?? '')
    .split('/')
    .filter(segment => segment !== '' && !PAGE_KINDS.includes(segment))
    .map(segment => removeNumberEndings(segment.replace(/\.html$/, '')).replace(/[-_]+/g, ' '));
  return capitalizeFirstLetter(names.slice(0, 2).join(', ')) || domain || 'Promotie';
}
