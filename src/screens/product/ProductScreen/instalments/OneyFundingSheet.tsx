/*
 * Holds two bottom sheets: one with the costs of the plans and one with the conditions. The parent
 * controls the first through its props, while the second is opened by the link in the costs and
 * kept in local state. Opening the conditions doesn't touch the first sheet's visibility, so
 * closing them leads back to the plans.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {t} from '@/i18n';
import type {OneyInstalmentOption} from '@/models/payments';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {OneyCosts} from './OneyCosts';
import {OneyDetails} from './OneyDetails';

interface OneyFundingSheetProps {
  visible: boolean;
  /**
   * Expected to be filtered already: each entry becomes a block of costs, even one without a
   * simulation.
   */
  installments: readonly OneyInstalmentOption[];
  onClose: () => void;
}

/** The instalment plans in detail, with a second sheet for the conditions. */
export function OneyFundingSheet({visible, installments, onClose}: OneyFundingSheetProps) {
  const {height: windowHeight} = useWindowDimensions();
  // Kept here and not in the parent, which only knows about the sheet with the plans.
  const [isDetailsOpen, setIsDetailsOpen] = useState(false);
  // A maximum, so short content keeps its own height. In a window 800 high the content may take
  // 550 before it scrolls, and the hook recalculates this when the window changes.
  const scrollHeight = {maxHeight: windowHeight - 250};
  const closeDetails = () => setIsDetailsOpen(false);

  return (
    <>
      <BottomModal white visible={visible} onClose={onClose}>
        <ScrollView style={scrollHeight} contentContainerStyle={styles.content}>
          <Title />
          <VMIcon name={iconsNames.oneyInfo1} resizeMode="contain" customStyles={styles.plansPicture} />
          <OneyCosts plans={installments} onPressDetails={() => setIsDetailsOpen(true)} />
        </ScrollView>
        <CloseButton onPress={onClose} />
      </BottomModal>
      <BottomModal white swipeable={false} visible={isDetailsOpen} onClose={closeDetails}>
        <ScrollView style={scrollHeight} contentContainerStyle={styles.content}>
          <Title />
          <VMIcon name={iconsNames.oneyInfo2} resizeMode="contain" customStyles={styles.detailsPicture} />
          <OneyDetails />
        </ScrollView>
        <CloseButton onPress={closeDetails} />
      </BottomModal>
    </>
  );
}

/**
 * Both sheets have the same heading, marked as a header for screen readers.
 */
const Title = () => (
  <Text variant="title" accessibilityRole="header">
    {t('product:funding:oneyInfo')}
  </Text>
);

/**
 * Placed after the ScrollView in both sheets, so it stays visible however far the content is
 * scrolled.
 */
const CloseButton = ({onPress}: {onPress: () => void}) => (
  <View style={styles.action}>
    <VMButton look="filled" size="medium" accessabilityLabel="Oney/Close" onPress={onPress}>
      {t('misc:close')}
    </VMButton>
  </View>
);

const styles = StyleSheet.create({
  content: {gap: DEFAULT_SIZE, paddingHorizontal: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE},
  plansPicture: {width: '100%', height: 60},
  detailsPicture: {width: '100%', height: 30},
  action: {padding: DEFAULT_SIZE},
});
