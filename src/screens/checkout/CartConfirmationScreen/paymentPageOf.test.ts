/*
 * Runs `paymentPageOf` over a table of payment code, form data and expected page, to pin which
 * address or form wins for each way to pay and when there is none.
 */
import {paymentPageOf} from './paymentPageOf';

const form_submit_url = 'https://pay.example/form';
const redirect_url = 'https://pay.example/redirect';
const url = 'https://pay.example/page';
const payment_result = {data: {url}};

// The last two rows hold addresses that aren't http or https: payu_cc is left with nothing, while
// fintara falls back from its rejected form to `redirect_url`.
test.each([
  ['ipay', {payment_result}, {url}],
  ['ipay', {redirect_url}, undefined],
  ['payu_cc', {payment_result, form_submit_url}, {url}],
  ['payu_cc', {form_submit_url}, {form: {form_submit_url}}],
  ['payu_cc', {}, undefined],
  ['oney_facilypay', {redirect_url}, {url: redirect_url}],
  ['oney_facilypay', {payment_result}, undefined],
  ['fintara', {form_submit_url, redirect_url}, {form: {form_submit_url, redirect_url}}],
  ['fintara', {payment_result, redirect_url}, {url}],
  ['fintara', {redirect_url}, {url: redirect_url}],
  ['payu_wire', {redirect_url}, undefined],
  ['cash_on_delivery', {form_submit_url, redirect_url, payment_result}, undefined],
  ['payu_cc', null, undefined],
  [
    'payu_cc',
    {form_submit_url: 'javascript:alert(1)', payment_result: {data: {url: ' JavaScript:1'}}},
    undefined,
  ],
  ['fintara', {form_submit_url: 'data:text/html,x', redirect_url}, {url: redirect_url}],
])('an order to pay by %s with %j', (code, formData, page) => {
  expect(paymentPageOf(code, formData)).toEqual(page);
});
