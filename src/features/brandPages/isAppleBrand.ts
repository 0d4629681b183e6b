/** The pages of this brand have a look of their own. */
export const isAppleBrand = (slug: string | undefined) => slug === 'apple';
