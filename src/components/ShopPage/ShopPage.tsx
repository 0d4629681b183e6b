import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {WebPage} from '@/components/WebPage/WebPage';
import {useTheme} from '@/theme/useTheme';

/**
 * Hides what the shop's pages keep for browsers, and keeps their links and forms in the same view. A page opened by a link
 * replaces the one before: in browsers it would be a step for Back, which closes the screen.
 */
const MOBILE_APP_PAGE_SCRIPT = `
document.querySelectorAll('.is-hidden-in-mobile-app').forEach(element => {
  element.style.setProperty('display', 'none', 'important');
});
document.querySelectorAll('a[target="_blank"], form[target="_blank"]').forEach(element => element.removeAttribute('target'));
addEventListener('click', event => {
  const link = event.target.closest('a[href]');
  if (link && /^https?:/.test(link.href) && !event.defaultPrevented) {
    event.preventDefault();
    location.replace(link.href);
  }
});
`;

interface ShopPageProps extends Omit<ComponentProps<typeof WebPage>, 'source'> {
  page: {url: string} | {html: string};
}

/** A page of the web shop as it looks in the app. */
export function ShopPage({page, injectedScript = '', ...view}: ShopPageProps) {
  const {roles} = useTheme();
  return (
    <WebPage
      isDrawnBySoftware
      coversFirstLoadOnly
      {...view}
      source={'html' in page ? page : {uri: page.url, headers: {'X-Window-Location': 'mobileWebview'}}}
      injectedScript={`${MOBILE_APP_PAGE_SCRIPT}\n${injectedScript}`}
      renderFailure={reload => (
        <View style={[StyleSheet.absoluteFill, styles.failure, {backgroundColor: roles.surface}]}>
          <LoadFailure onRetry={reload} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({failure: {justifyContent: 'center'}});
