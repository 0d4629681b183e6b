import type {FilterGroup} from '@/models/filters';

import {getAssociatedProductsQuantity} from './cart';
import {getFiltersDataForSelectedLayeredNavigation} from './filters';
import {addDomainLink} from './html';
import {getImagesForImageViewer, getProductImagePath} from './images';
import {getShortName} from './labels';
import {countryCodeToFlag} from './phone';
import {removeNumberEndings} from './text';

test.each([null, false, 0, {}, []])(
  'an answer that holds %j in place of a text or list breaks no screen',
  given => {
    const value = given as never;
    expect([removeNumberEndings, getShortName, countryCodeToFlag].map(helper => helper(value))).toEqual([
      '',
      '',
      '',
    ]);
    expect(getProductImagePath(value)).toBe('placeholder');
    expect(addDomainLink(value)).toBeUndefined();
    expect(getImagesForImageViewer(value)).toEqual([]);
    expect(getAssociatedProductsQuantity({quantity: 2, child_items: value})).toBe(2);
    expect(
      getFiltersDataForSelectedLayeredNavigation([{slug: 'brand', filters: value} as unknown as FilterGroup])
        .data,
    ).toBe('');
  },
);
