import {randomUUID} from 'node:crypto';

import type {CartVoucher} from '../../../src/models/cart';
import {refuse} from '../../core/refusals';
import type {Account} from '../accounts/Accounts';

const inOneYear = (now: Date) => `${now.getFullYear() + 1}-12-31`;

/** The vouchers that are open to everybody, and the gift cards that nobody has put into an account yet. */
export class VoucherBook {
  readonly generic: CartVoucher[];
  private readonly giftCards = new Map<string, CartVoucher>();

  constructor(private readonly now: () => Date) {
    const expiration_date = inOneYear(now());
    this.generic = [
      {
        code: 'EXTRA5',
        title: 'Extra 5% reducere la toate produsele',
        description: 'Se aplică la prețul afișat, inclusiv la produsele aflate deja la promoție.',
        expiration_date,
        discount_type: 5,
        discount_value: 5,
        is_generic: true,
      },
      {
        code: 'IARNA30',
        title: '30 de lei reducere de iarnă',
        description: 'O singură utilizare pentru fiecare comandă.',
        expiration_date,
        discount_type: 4,
        discount_value: 30,
        is_generic: true,
      },
    ];
    [100, 250, 500].forEach(value => this.issueGiftCard(value, `CADOU${value}`));
  }

  /** Whoever has the code can use the card, in a cart or in an account. */
  issueGiftCard(value: number, code = randomUUID().slice(0, 13).toUpperCase()): string {
    this.giftCards.set(code, {
      code,
      title: `Card cadou ${value} de lei`,
      description: 'Soldul rămas se poate folosi la comenzile următoare.',
      expiration_date: inOneYear(this.now()),
      discount_type: 7,
      discount_value: value,
      is_generic: false,
      status: 'active',
    });
    return code;
  }

  /** The voucher behind a code, for a cart of this account (or of a guest). */
  find(code: string, account: Account | undefined): CartVoucher | undefined {
    const wanted = code.trim().toUpperCase();
    const own = account?.vouchers.filter(voucher => voucher.status === 'active') ?? [];
    return [...own, ...this.generic, ...this.giftCards.values()].find(
      voucher => voucher.code.toUpperCase() === wanted,
    );
  }

  /** Checks a code that a customer types into the cart. */
  usable(code: string, account: Account | undefined): CartVoucher {
    if (!/^[a-z0-9-]{3,30}$/i.test(code.trim())) {
      throw refuse(400, 'Format voucher invalid');
    }
    const voucher = this.find(code, account);
    if (!voucher) {
      throw refuse(400, 'Voucherul nu exista sau a fost deja folosit.');
    }
    if (voucher.platform === 'web') {
      throw refuse(400, 'Voucherul poate fi folosit doar pe site.');
    }
    if (voucher.expiration_date.slice(0, 10) < this.now().toISOString().slice(0, 10)) {
      throw refuse(400, 'Voucherul a expirat.');
    }
    return voucher;
  }

  /** A gift card moves into an account, where it shows beside the other vouchers. */
  claimGiftCard(code: string, account: Account) {
    const wanted = code.trim().toUpperCase();
    const card = this.giftCards.get(wanted);
    if (!card) {
      throw refuse(400, 'Codul cardului cadou nu este valid sau a fost deja adăugat într-un cont.');
    }
    this.giftCards.delete(wanted);
    account.vouchers.unshift(card);
  }

  /** An order was placed: a balance shrinks, a voucher of one's own is used up, a generic one stays. */
  use(voucher: CartVoucher, lei: number) {
    if (voucher.is_generic) {
      return;
    }
    const left = voucher.discount_type === 7 ? Number(voucher.discount_value) - lei : 0;
    voucher.discount_value = left > 0 ? Math.round(left * 100) / 100 : voucher.discount_value;
    voucher.status = left > 0 ? 'active' : 'used';
    if (left <= 0) {
      this.giftCards.delete(voucher.code);
    }
  }
}
