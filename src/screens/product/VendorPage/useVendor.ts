import {useRequest} from '@/features/requests/useRequest';
import {Services} from '@/gateway/services/Services';

/** Loads a seller, then its categories and reviews. For an unknown key the seller is null. */
export function useVendor(urlKey: string) {
  const seller = useRequest(
    ['seller', urlKey],
    async () => {
      const {data} = await Services.vendorsService.getVendorInfoByKey(urlKey);
      return data.sellers[0] ?? null;
    },
    {isPublic: true, isEnabled: urlKey !== ''},
  );
  const id = seller.data?.id;
  const ofSeller = {isPublic: true, isEnabled: id !== undefined};
  const categories = useRequest(
    ['seller categories', id],
    async () => (await Services.vendorsService.getVendorCategories(id ?? 0)).data.categories,
    ofSeller,
  );
  const summary = useRequest(
    ['seller summary', id],
    async () => (await Services.vendorsService.getVendorReviewSummaries(id ?? 0)).data.items[0] ?? null,
    ofSeller,
  );

  return {
    seller: seller.data ?? undefined,
    isLoading: seller.isLoading,
    hasFailed: seller.hasFailed,
    reload: seller.reload,
    categories: categories.data ?? [],
    areCategoriesLoading: categories.isLoading,
    haveCategoriesFailed: categories.hasFailed,
    reloadCategories: categories.reload,
    summary: summary.data ?? undefined,
  };
}
