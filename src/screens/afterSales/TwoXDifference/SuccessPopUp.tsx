/*
 * Confirms a sent claim in a bottom sheet with the product it was for. Closing takes two steps:
 * the button only sets the sheet to not visible, and the parent hears of it through the sheet's
 * onClose. The parent can then unmount this component or reload without cutting the closing short.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {ProductPreview} from '@/components/ProductPreview/ProductPreview';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import type {TwoXDifferenceItem} from '@/models/orders';
import {ModalNames} from '@/navigation/sheetNames';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface SuccessPopUpProps {
  product: TwoXDifferenceItem;
  /** Called when the sheet has closed. */
  onClosed: () => void;
}

/** Says that a claim was sent. The sheet opens when it mounts. */
export function SuccessPopUp({product, onClosed}: SuccessPopUpProps) {
  const {roles} = useTheme();
  // Goes from true to false once and is never set back. To show the sheet for another claim, the
  // component has to be mounted anew.
  const [isOpen, setIsOpen] = useState(true);
  // The button stands outside the ScrollView, so it stays in view while a long text or product
  // name scrolls.
  return (
    <BottomModal white name={ModalNames.SuccessReturn} visible={isOpen} onClose={onClosed}>
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
        <Icons.Success />
        <Text variant="heading" accessibilityRole="header">
          {t('myAccount:twoXDifference:success')}
        </Text>
        <Text variant="lead" style={styles.message}>
          {t('myAccount:twoXDifference:successMessage')}
        </Text>
        <View style={[styles.product, {borderTopColor: roles.divider}]}>
          <ProductPreview
            name={product.product_name}
            image={product.additional_data.image_url}
            imageSide={55}
          />
        </View>
      </ScrollView>
      <View style={styles.button}>
        <VMButton
          look="filled"
          size="medium"
          accessabilityLabel="Claims/CloseSuccess"
          onPress={() => setIsOpen(false)}
        >
          {t('misc:close')}
        </VMButton>
      </View>
    </BottomModal>
  );
}

/**
 * scroll may shrink when the sheet has too little height. The button's view keeps React Native's
 * default flexShrink of 0 and so its full height. alignSelf stretches the product across the
 * sheet, although content centres its children.
 */
const styles = StyleSheet.create({
  scroll: {flexShrink: 1},
  content: {alignItems: 'center', gap: MEDIUM_SIZE, padding: MEDIUM_SIZE},
  message: {textAlign: 'center'},
  button: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: MEDIUM_SIZE},
  product: {alignSelf: 'stretch', paddingTop: DEFAULT_SIZE, borderTopWidth: 1},
});
