import {useState} from 'react';
import type {View} from 'react-native';

import type {ShopInShopCategoryNode} from '@/models/promotions';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

import {byPosition} from './byPosition';
import {CategoryTiles} from './CategoryTiles';
import {openBrandLink} from './openBrandLink';
import {SiSSubcategory} from './SiSSubcategory';

interface SiSCategoriesProps {
  categories: readonly ShopInShopCategoryNode[];
  isAppleTheme?: boolean;
  /** The brand. */
  mainSlug: string;
  /** The category whose page this is, with its parents: "audio/casti". */
  categorySlug?: string;
  /** Without it no tile leads to a section of the same page. */
  scrollToCategory?: (section: View) => void;
}

/** The categories of a brand, or of one of its categories: tiles, then a section for each. */
export function SiSCategories({
  categories,
  isAppleTheme = false,
  mainSlug,
  categorySlug,
  scrollToCategory,
}: SiSCategoriesProps) {
  const navigation = useAppNavigation();
  const [sections] = useState(() => new Map<string, View>());
  const nodes = byPosition(categories);

  /** `parents`: the sections above the category on this page. */
  const open = (node: ShopInShopCategoryNode, parents: readonly string[] = []) => {
    if (!node.children?.length) {
      openBrandLink(node.url);
    } else if (navigation.isFocused()) {
      const levels = [categorySlug, ...parents, node.slug].filter(Boolean);
      navigation.push(ScreenRoutes.ShopInShopCategoryScreen, {mainSlug, categorySlug: levels.join('/')});
    }
  };
  const pressTile = (node: ShopInShopCategoryNode) => {
    const section = node.use_anchors ? sections.get(node.slug) : undefined;
    if (section && scrollToCategory) {
      scrollToCategory(section);
    } else {
      open(node);
    }
  };

  return (
    <>
      <CategoryTiles nodes={nodes} isAppleTheme={isAppleTheme} onPress={pressTile} />
      {!isAppleTheme &&
        nodes
          .filter(({children}) => !!children?.length)
          .map(node => (
            <SiSSubcategory
              key={node.slug}
              ref={section => {
                if (section) {
                  sections.set(node.slug, section);
                }
              }}
              category={node}
              onPressChild={child => open(child, [node.slug])}
            />
          ))}
    </>
  );
}
