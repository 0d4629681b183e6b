/*
 * Puts the categories menu into a sheet with a close button. The sheet itself and the button share
 * `onClose`, and the parent keeps the visibility.
 */
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {FilterSheet} from '@/features/filters/FilterSheet';
import {t} from '@/i18n';

import {ResealedCategoriesMenu, type ResealedCategoriesMenuProps} from './ResealedCategoriesMenu';

interface CategoriesSheetProps extends ResealedCategoriesMenuProps {
  isVisible: boolean;
  onClose: () => void;
}

/**
 * Whatever doesn't concern the sheet goes to the menu unchanged.
 */
export function CategoriesSheet({isVisible, onClose, ...menu}: CategoriesSheetProps) {
  const insets = useSafeAreaInsets();
  return (
    <FilterSheet visible={isVisible} onClose={onClose}>
      <ResealedCategoriesMenu {...menu} />
      <VMBottomActionArea insets={insets} primaryButton={t('misc:close')} onPressPrimaryButton={onClose} />
    </FilterSheet>
  );
}
