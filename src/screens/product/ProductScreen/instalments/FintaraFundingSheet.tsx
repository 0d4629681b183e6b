import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {t} from '@/i18n';
import type {FintaraInstalmentOption} from '@/models/payments';
import type {CatalogProduct} from '@/models/product';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {FintaraFundingSheetContent} from './FintaraFundingSheetContent';

interface FintaraFundingSheetProps {
  visible: boolean;
  product: CatalogProduct;
  installments: readonly FintaraInstalmentOption[];
  onAdd: () => void;
  onClose: () => void;
}

/** Explains the credit, and puts the product into the cart. */
export function FintaraFundingSheet({
  visible,
  product,
  installments,
  onAdd,
  onClose,
}: FintaraFundingSheetProps) {
  const {height: windowHeight} = useWindowDimensions();

  const add = () => {
    // Ignores a second press while the sheet closes.
    if (visible) {
      onAdd();
      onClose();
    }
  };

  return (
    <BottomModal visible={visible} onClose={onClose}>
      <ScrollView
        style={{maxHeight: windowHeight - 250}}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        <FintaraFundingSheetContent installments={installments} product={product} />
      </ScrollView>
      <VMBottomActionArea
        isFlat
        secondaryButton={t('misc:close')}
        onPressSecondaryButton={onClose}
        primaryButton={t('misc:add')}
        onPressPrimaryButton={add}
      />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: {gap: DEFAULT_SIZE, paddingHorizontal: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE},
});
