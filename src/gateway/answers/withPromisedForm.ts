import {AxiosError, type AxiosResponse} from 'axios';

import {afterSalesAnswers} from './afterSales';
import {catalogueAnswers} from './catalogue';
import {contentAnswers} from './content';
import {customerAnswers} from './customer';
import type {Form} from './forms';
import {orderAnswers} from './orders';
import {paymentAnswers} from './payments';
import {productAnswers} from './product';
import {promotionAnswers} from './promotions';
import {reviewsAnswers} from './reviews';

/** By method and path. `*` matches one segment, `/**` any number of further ones. */
const ANSWERS: Record<string, Form<unknown>> = {
  ...afterSalesAnswers,
  ...catalogueAnswers,
  ...contentAnswers,
  ...customerAnswers,
  ...orderAnswers,
  ...paymentAnswers,
  ...productAnswers,
  ...promotionAnswers,
  ...reviewsAnswers,
};

const patternOf = (request: string) =>
  new RegExp(`^${request.replaceAll('/**', '(/.+)?').replaceAll('/*', '/[^/]+')}$`);

/** Exact paths come before patterns. */
const forms = Object.entries(ANSWERS)
  .map(([request, form]) => ({pattern: patternOf(request), form, isExact: !request.includes('*')}))
  .sort((a, b) => Number(b.isExact) - Number(a.isExact));

function formOf(method = 'get', url = ''): Form<unknown> | undefined {
  const path = url.split('?')[0].split('/').filter(Boolean).join('/');
  const request = `${method.toUpperCase()} ${path}`;
  return forms.find(({pattern}) => pattern.test(request))?.form;
}

/** Normalises a response to its declared type. Throws a request error if that is impossible. */
export function withPromisedForm(response: AxiosResponse): AxiosResponse {
  const {config, request} = response;
  const form = formOf(config.method, config.url);
  if (!form) {
    return response;
  }
  try {
    return {...response, data: form(response.data)};
  } catch (error) {
    throw AxiosError.from(error as Error, AxiosError.ERR_BAD_RESPONSE, config, request, response);
  }
}
