import {CatalogSearchSource} from '@/constants/constants';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {ListingResponse} from '@/models/catalogue';
import {LISTING_PAGE_SIZE, type ListingSource} from '@/utils/listing';

/** The key of a category is one path segment; the filters and the sort order behind it are a query already. */
const withEncodedKey = (url: string) => url.replace(/^.*?(?=\/?\?|$)/, key => pathOf`${key}`);

/** A search term comes encoded within `url`. */
export function retrieveProductsList(url: string, source: ListingSource, page: number) {
  const pageQuery = `${url.includes('?') ? '&' : '?'}page=${page}&size=${LISTING_PAGE_SIZE}`;
  return orvikAxiosInstance.get<ListingResponse>(
    source === CatalogSearchSource
      ? `/v2/catalog/search/${url}${pageQuery}&force_include_products=true`
      : `/catalog/category/${withEncodedKey(url)}${pageQuery}`,
  );
}
