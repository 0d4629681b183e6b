import {useChange} from '@/features/requests/useChange';
import {useRequest} from '@/features/requests/useRequest';
import {isUnanswered} from '@/gateway/isUnanswered';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartVoucher} from '@/models/cart';

const vouchersKey = ['vouchers'];

const loadVouchers = async () =>
  (await orvikAxiosInstance.get<{coupons: CartVoucher[]}>('customer-management/coupons')).data.coupons;

const inVouchers = (typed: string, vouchers: CartVoucher[]) =>
  vouchers.some(({code}) => code.toLowerCase() === typed.trim().toLowerCase());

/** The account's vouchers and gift cards. */
export function useVouchers() {
  const {data, isLoading, hasFailed, reload} = useRequest(vouchersKey, loadVouchers);
  const isAdded = async (code: string) => inVouchers(code, await loadVouchers());

  const add = async (code: string) => {
    const isKnown = inVouchers(code, data ?? []);
    try {
      await orvikAxiosInstance.post('/price-and-promo/gift-card', {code});
    } catch (error) {
      // A browser repeats a request whose connection broke, and a card that the first one has added is refused.
      if (isKnown || isUnanswered(error) || !(await isAdded(code).catch(() => false))) {
        throw error;
      }
    }
    return true;
  };
  const {send, isBusy} = useChange(add, {
    refreshes: [vouchersKey],
    findAnswer: async code => (await isAdded(code)) || null,
  });
  return {
    vouchers: data ?? [],
    isLoading: isLoading || isBusy,
    hasFailed,
    reload: () => void reload(),
    /** Resolves to whether the card is in the account. */
    addGiftCard: send,
    isAdding: isBusy,
  };
}
