/*
 * Shows a bottom bar with up to two buttons, one for sorting and one for categories, each with the
 * current choice as its detail. The caller decides which are visible, and without either the bar
 * itself is left out.
 */
import {BarButton} from '@/components/VMFilterButton/BarButton';
import {BottomBar} from '@/components/VMFilterButton/BottomBar';
import {t} from '@/i18n';

interface VMPromotionsMenuProps {
  currentSorting: string;
  currentCategory: string;
  showSorting: boolean;
  showCategory: boolean;
  onSort: () => void;
  onCategories: () => void;
}

const LONGEST_NAME = 25;

/**
 * A name of 25 characters stays whole; one of 30 keeps its first 25 and gets three dots, 28 in
 * all.
 */
const shortened = (name: string) => (name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name);

/** The bar below a campaign: its order and its categories. */
export function VMPromotionsMenu({
  currentSorting,
  currentCategory,
  showSorting,
  showCategory,
  onSort,
  onCategories,
}: VMPromotionsMenuProps) {
  // Two buttons share the bar at 45% each, leaving a tenth for spacing; a single one takes it all.
  const width = showSorting && showCategory ? '45%' : '100%';
  return showSorting || showCategory ? (
    <BottomBar>
      {showSorting && (
        <BarButton
          testID="Campaign/Sort"
          width={width}
          title={t('components:sort')}
          detail={currentSorting}
          onPress={onSort}
        />
      )}
      {showCategory && (
        <BarButton
          testID="Campaign/Categories"
          width={width}
          title="Categorii"
          detail={shortened(currentCategory)}
          onPress={onCategories}
        />
      )}
    </BottomBar>
  ) : null;
}
