/*
 * Stacks a ProductServices card for each kind of service in a bottom sheet, between a title and a
 * button. The selection and onServiceSelect are passed through unchanged, so the sheet has nothing
 * of its own to save or discard when it closes. The modal, the button and the cards' links to
 * explanations share the same onClose.
 */
import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {extraServices, type ServicesLinks} from '@/features/products/model/ServicesLinks';
import {t} from '@/i18n';
import type {ServiceType} from '@/models/product';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {ProductServices} from './ProductServices';
import type {ServiceChoice, ServiceChoices} from './serviceChoices';

interface ServicesSheetProps {
  visible: boolean;
  services: ServicesLinks;
  selectedServices: ServiceChoices;
  /**
   * Receives the kind along with the choice, because one handler serves all the cards.
   */
  onServiceSelect: (kind: ServiceType, choice: ServiceChoice | undefined) => void;
  onClose: () => void;
}

/** The sheet for selecting services. Each selection applies at once; the button only closes the sheet. */
export function ServicesSheet({
  visible,
  services,
  selectedServices,
  onServiceSelect,
  onClose,
}: ServicesSheetProps) {
  // The hook makes the list's height limit follow a rotation or resize of the window. In a window
  // 800 high, the list grows to 500 and then scrolls, which leaves 300 for everything else.
  const {height: windowHeight} = useWindowDimensions();
  return (
    <BottomModal visible={visible} onClose={onClose}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {t('basket:extraServices:addServices')}
      </Text>
      <ScrollView
        style={{maxHeight: windowHeight - 300}}
        contentContainerStyle={styles.list}
        showsVerticalScrollIndicator={false}
      >
        {extraServices(services).map(([kind, options]) => (
          <ProductServices
            key={kind}
            serviceKey={kind}
            serviceOptions={options}
            choice={selectedServices[kind]}
            onServiceSelect={onServiceSelect}
            onRedirect={onClose}
          />
        ))}
      </ScrollView>
      <VMBottomActionArea isFlat primaryButton="Salveaza modificarile" onPressPrimaryButton={onClose} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  title: {padding: DEFAULT_SIZE},
  list: {gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE},
});
