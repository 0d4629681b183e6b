import type {MenuEntry, MenuSection} from '@/features/menus/VMMenuItems/menu';
import type {ProductBenefit} from '@/models/product';
import {getImagePath} from '@/utils/images';

type BenefitRow = MenuEntry & Pick<ProductBenefit, 'content'>;

export const benefitPicture = ({image}: ProductBenefit) =>
  image ? getImagePath(image, '200x200') : undefined;

const hasContent = ({content}: ProductBenefit) => content !== undefined && Object.keys(content).length > 0;

/** A menu entry for each benefit. Those with details can be pressed and show the given icon. */
export const benefitRows = (
  benefits: readonly ProductBenefit[],
  glyph: 'hasArrow' | 'hasInfoIcon',
): MenuSection<BenefitRow>[] => [
  {
    children: benefits.map(benefit => ({
      description: benefit.title,
      content: benefit.content,
      imageUrl: benefitPicture(benefit),
      [glyph]: hasContent(benefit),
      withBoldedDigits: true,
    })),
  },
];
