import type {SortingOption} from '@/constants/sorting';
import type {PromotionCampaignData, PromotionCategory, PromotionProduct} from '@/models/promotions';
import {configurePromotionsSectionProducts} from '@/utils/promotions';

export type CampaignElement =
  /** `level`: how far below the shown category. */
  | {kind: 'categoryTitle'; name: string; level: number}
  /** `key`: the sku of the first product. */
  | {kind: 'productLine'; key: string; line: PromotionProduct[]}
  | {kind: 'sectionButton'; buttonText: string; link: string}
  /** Closes a section. */
  | {kind: 'fakeSpace'};

interface CategorySection {
  category: PromotionCategory;
  level: number;
  products: PromotionProduct[];
  subsections: CategorySection[];
}

type Products = PromotionCampaignData['products'];

/** A category with its subcategories, without those that have nothing to show. */
export function getFilteredCategoryHierarchy(
  category: PromotionCategory,
  products: Products,
  sortOption: SortingOption,
  level = 0,
): CategorySection {
  return {
    category,
    level,
    products: configurePromotionsSectionProducts(category, sortOption, products),
    subsections: (category.subcategories ?? [])
      .map(child => getFilteredCategoryHierarchy(child, products, sortOption, level + 1))
      .filter(section => section.products.length > 0 || section.subsections.length > 0),
  };
}

const isNarrow = ({display_type}: PromotionProduct) => display_type === 0;
const isWide = ({display_type}: PromotionProduct) => display_type === 1;

/** Moves narrow products ahead of a wide one that would leave a row half empty. */
export function sortProductsArray(
  products: readonly PromotionProduct[],
  columns: number,
): PromotionProduct[] {
  const waiting = [...products];
  const arranged: PromotionProduct[] = [];
  let narrowCount = 0;
  while (waiting.length > 0) {
    const filler = isWide(waiting[0]) && narrowCount % columns > 0 ? waiting.findIndex(isNarrow) : -1;
    const [next] = waiting.splice(Math.max(filler, 0), 1);
    narrowCount += isNarrow(next) ? 1 : 0;
    arranged.push(next);
  }
  return arranged;
}

/** Rows of narrow products. All others are alone in theirs. */
export function groupProducts(products: readonly PromotionProduct[], columns: number): PromotionProduct[][] {
  const lines: PromotionProduct[][] = [];
  for (const product of products) {
    const line = lines.at(-1);
    if (line && line.length < columns && isNarrow(line[0]) && isNarrow(product)) {
      line.push(product);
    } else {
      lines.push([product]);
    }
  }
  return lines;
}

/** What the page's list shows of a section and those below it. */
export function formatHierarchy(
  {category, level, products, subsections}: CategorySection,
  columns: number,
): CampaignElement[] {
  const {view_all_link: link, view_all_text: buttonText} = category.properties ?? {};
  const elements: CampaignElement[] = [];
  if (products.length > 0 || (level > 0 && subsections.length > 0)) {
    elements.push({kind: 'categoryTitle', name: category.name, level});
  }
  if (products.length > 0) {
    for (const line of groupProducts(sortProductsArray(products, columns), columns)) {
      elements.push({kind: 'productLine', key: line[0].sku, line});
    }
    if (link && buttonText) {
      elements.push({kind: 'sectionButton', buttonText, link});
    }
    elements.push({kind: 'fakeSpace'});
  }
  return [...elements, ...subsections.flatMap(section => formatHierarchy(section, columns))];
}
