export interface ShopSettings {
  /** Two texts that the app's request signature is joined with; the app's build settings carry the same. */
  signatureSeparators: readonly [string, string];
  /** The shop's own seller id. */
  ownSellerId: number;
  /** Which store brand is played, and the name over its doors. */
  edition: 'velmar' | 'keldaro';
  shopName: string;
  homepageBannersId: string;
  shopInShopBannersId: string;
}

export function readSettings(environment: NodeJS.ProcessEnv = process.env): ShopSettings {
  const edition = /keld/i.test(environment.ENV_NAME ?? environment.EDITION ?? '') ? 'keldaro' : 'velmar';
  return {
    signatureSeparators: [
      environment.SIGNATURE_SEPARATOR_1 || '::',
      environment.SIGNATURE_SEPARATOR_2 || '##',
    ],
    ownSellerId: Number(environment.WEBSITE_SELLER_ID) || 1,
    edition,
    shopName: edition === 'keldaro' ? 'Kelda' : 'Velmar',
    homepageBannersId: environment.HOMEPAGE_BANNERS_ID || 'homepage_mobile',
    shopInShopBannersId: environment.SHOP_IN_SHOP_BANNERS_ID || 'shop_in_shop_mobile',
  };
}
