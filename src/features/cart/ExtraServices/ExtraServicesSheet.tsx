import {useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {ServiceOption} from '@/features/product/services/ServiceOption';
import {findText, t} from '@/i18n';
import type {CartServiceOffer} from '@/models/cart';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {chooseableServices, offerPrice, optionsOf, serviceLabel, type ServiceOffers} from './offeredServices';
import {nothingSelected, selectedOffers, toggleOption, toggleService} from './serviceSelection';

interface ExtraServicesSheetProps {
  offers: ServiceOffers | undefined;
  onAdd: (chosen: CartServiceOffer[]) => void;
  onClose: () => void;
}

/** The content of the sheet in which services for a line are chosen. */
export function ExtraServicesSheet({offers, onAdd, onClose}: ExtraServicesSheetProps) {
  const {roles} = useTheme();
  const {height: windowHeight} = useWindowDimensions();
  const [selection, setSelection] = useState(nothingSelected);

  const add = () => {
    onAdd(selectedOffers(selection));
    onClose();
  };

  return (
    <>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {t('basket:extraServices:addServices')}
      </Text>
      <ScrollView
        style={{maxHeight: windowHeight - 300}}
        contentContainerStyle={styles.sections}
        showsVerticalScrollIndicator={false}
      >
        {chooseableServices(offers).map(([category, services]) => (
          <View key={category} style={[styles.section, {backgroundColor: roles.surface}]}>
            <Text variant="heading" accessibilityRole="header" style={styles.category}>
              {findText(`basket:extraServices:${category}`)}
            </Text>
            {services.map(service => {
              const isChosen = selection.services[category]?.sku === service.sku;
              return (
                <View key={service.sku}>
                  <ServiceOption
                    service={{...service, name: serviceLabel(category, service.name)}}
                    priceText={offerPrice(service)}
                    isChosen={isChosen}
                    onPress={() => setSelection(toggleService(selection, category, service))}
                  />
                  {optionsOf(service, category).map(option => (
                    <ServiceOption
                      key={option.sku}
                      isExtra
                      service={{...option, name: option.name && serviceLabel(category, option.name)}}
                      priceText={Number(option.price) ? offerPrice(option) : ''}
                      isChosen={isChosen && selection.options[category]?.sku === option.sku}
                      disabled={!isChosen}
                      onPress={() => setSelection(toggleOption(selection, category, option))}
                    />
                  ))}
                </View>
              );
            })}
          </View>
        ))}
      </ScrollView>
      <VMBottomActionAreaWithLoader
        isFlat
        secondaryButton={t('basket:servicesName:cancel')}
        onPressSecondaryButton={onClose}
        primaryButton={t('basket:servicesName:add')}
        primaryButtonAccessibilityLabel="ExtraService/Add"
        onPressPrimaryButton={add}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: {padding: DEFAULT_SIZE},
  sections: {gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE},
  section: leafCorners,
  category: {padding: DEFAULT_SIZE},
});
