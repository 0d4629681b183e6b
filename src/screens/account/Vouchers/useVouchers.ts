import {useChange} from '@/features/requests/useChange';
import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartVoucher} from '@/models/cart';

const vouchersKey = ['vouchers'];

const loadVouchers = async () =>
  (await orvikAxiosInstance.get<{coupons: CartVoucher[]}>('customer-management/coupons')).data.coupons;

const addGiftCard = (code: string) => orvikAxiosInstance.post<unknown>('/price-and-promo/gift-card', {code});

const inVouchers = (typed: string, vouchers: CartVoucher[]) =>
  vouchers.some(({code}) => code.toLowerCase() === typed.trim().toLowerCase());

/** The account's vouchers and gift cards. */
export function useVouchers() {
  const {data, isLoading, hasFailed, reload} = useRequest(vouchersKey, loadVouchers);
  const known = data ?? [];
  const {send, isBusy} = useChange<string>(addGiftCard, {
    refreshes: [vouchersKey],
    findAnswer: async code => (!inVouchers(code, known) && inVouchers(code, await loadVouchers())) || null,
  });
  return {
    vouchers: known,
    isLoading: isLoading || isBusy,
    hasFailed,
    reload: () => void reload(),
    /** Resolves to whether the card is in the account. */
    addGiftCard: send,
  };
}
