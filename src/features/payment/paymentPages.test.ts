import {buildSettings} from '@/config/buildSettings';

import {CARD_SAVED_PATH, ORDER_PAID_PATH, pageOutcome, selfPostingPage} from './paymentPages';

const shop = `https://www.${buildSettings.DOMAIN_BASE_URL}`;
const saved = `/${CARD_SAVED_PATH}`;

test.each([
  [`${shop}${saved}`, CARD_SAVED_PATH, 'succeeded'],
  [`${shop}${saved}/?err=1`, CARD_SAVED_PATH, 'failed'],
  [`${shop}${saved}?error_free=1&stderr=2`, CARD_SAVED_PATH, 'succeeded'],
  [`${shop}/checkout/${ORDER_PAID_PATH}/?order=1#top`, ORDER_PAID_PATH, 'succeeded'],
  [`${shop}/login?next=${saved}`, CARD_SAVED_PATH, undefined],
  [`${shop}/nu-${ORDER_PAID_PATH}`, ORDER_PAID_PATH, undefined],
  [`https://bank.example${saved}?shop=${shop}`, CARD_SAVED_PATH, undefined],
  [`${shop}@bank.example${saved}`, CARD_SAVED_PATH, undefined],
  ['about:blank', CARD_SAVED_PATH, undefined],
])('the pages that have led to %s', (address, endPath, outcome) => {
  expect(pageOutcome(address, endPath)).toBe(outcome);
});

test('the self-posting page escapes names and values, so that they can’t add markup', () => {
  const page = selfPostingPage({
    form_submit_url: 'https://pay.example/?a=1&b=2',
    form_inputs: {'ITEM"': ['x', 7], name: `"><script>alert('&quot;')</script>`, empty: null as never},
  });
  const field = (name: string, value: string) => `<input type="hidden" name="${name}" value="${value}">`;
  expect(page).toContain('action="https://pay.example/?a=1&amp;b=2"');
  expect(page).toContain(
    field('ITEM&quot;[]', 'x') +
      field('ITEM&quot;[]', '7') +
      field('name', '&quot;&gt;&lt;script&gt;alert(&#39;&amp;quot;&#39;)&lt;/script&gt;') +
      field('empty', ''),
  );
});
