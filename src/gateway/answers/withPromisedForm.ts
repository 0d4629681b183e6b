import {AxiosError, type AxiosResponse} from 'axios';

import {catalogueAnswers} from './catalogue';
import {contentAnswers} from './content';
import {customerAnswers} from './customer';
import type {Form} from './forms';
import {paymentAnswers} from './payments';
import {productAnswers} from './product';
import {promotionAnswers} from './promotions';
import {reviewsAnswers} from './reviews';

/** By method and path: `*` stands for one segment, `/**` for any further ones. */
const ANSWERS: Record<string, Form<unknown>> = {
  ...catalogueAnswers,
  ...contentAnswers,
  ...customerAnswers,
  ...paymentAnswers,
  ...productAnswers,
  ...promotionAnswers,
  ...reviewsAnswers,
};

const patternOf = (request: string) =>
  new RegExp(`^${request.replaceAll('/**', '(/.+)?').replaceAll('/*', '/[^/]+')}$`);

/** A path that is written out stands before one that only resembles it. */
const forms = Object.entries(ANSWERS)
  .map(([request, form]) => ({pattern: patternOf(request), form, isExact: !request.includes('*')}))
  .sort((a, b) => Number(b.isExact) - Number(a.isExact));

function formOf(method = 'get', url = ''): Form<unknown> | undefined {
  const path = url.split('?')[0].split('/').filter(Boolean).join('/');
  const request = `${method.toUpperCase()} ${path}`;
  return forms.find(({pattern}) => pattern.test(request))?.form;
}

/** An answer as its type promises it. One of which nothing can be made is a failure like any other. */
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
