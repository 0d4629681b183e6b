import {CatalogSearchSource} from '@/constants/constants';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {ListingResponse} from '@/models/catalogue';
import {LISTING_PAGE_SIZE, type ListingSource} from '@/utils/listing';

/** Encodes the category key as one path segment. The query behind it is already encoded. */
const withEncodedKey = (url: string) => url.replace(/^.*?(?=\/?\?|$)/, key => pathOf`${key}`);

/** In `url` the search term is already encoded. */
export function retrieveProductsList(url: string, source: ListingSource, page: number) {
  const pageQuery = `${url.includes('?') ? '&' : '?'}page=${page}&size=${LISTING_PAGE_SIZE}`;
  return orvikAxiosInstance.get<ListingResponse>(
    source === CatalogSearchSource
      ? `/v2/catalog/search/${url}${pageQuery}&force_include_products=true`
      : `/catalog/category/${withEncodedKey(url)}${pageQuery}`,
  );
}
