import type {ComponentProps} from 'react';

import {WebPage} from '@/components/WebPage/WebPage';

/** Hides what the shop's pages keep for browsers, and keeps their links and forms in the same view. */
const MOBILE_APP_PAGE_SCRIPT = `
document.querySelectorAll('.is-hidden-in-mobile-app').forEach(element => {
  element.style.setProperty('display', 'none', 'important');
});
document.querySelectorAll('a[target="_blank"], form[target="_blank"]').forEach(element => element.removeAttribute('target'));
`;

interface ShopPageProps extends Omit<ComponentProps<typeof WebPage>, 'source'> {
  page: {url: string} | {html: string};
}

/** A page of the web shop as it looks in the app. */
export const ShopPage = ({page, injectedScript = '', ...view}: ShopPageProps) => (
  <WebPage
    isDrawnBySoftware
    coversFirstLoadOnly
    {...view}
    source={'html' in page ? page : {uri: page.url, headers: {'X-Window-Location': 'mobileWebview'}}}
    injectedScript={`${MOBILE_APP_PAGE_SCRIPT}\n${injectedScript}`}
  />
);
