import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {findText, t} from '@/i18n';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {chooseableServices, offerPrice, optionsOf, serviceLabel, type ServiceOffers} from './offeredServices';
import {ServiceOption} from './ServiceOption';
import {toggleOption, toggleService, type ServiceSelection} from './serviceSelection';

interface ServiceListProps {
  offers: ServiceOffers | undefined;
  selection: ServiceSelection;
  onChange: (selection: ServiceSelection) => void;
  /** Shows the options of the selected services below them. */
  withOptions?: boolean;
}

/** The services for a line, by category. One can be selected in each. */
export function ServiceList({offers, selection, onChange, withOptions = true}: ServiceListProps) {
  const {roles} = useTheme();
  const {height: windowHeight} = useWindowDimensions();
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
                    onPress={() => onChange(toggleService(selection, category, service))}
                  />
                  {(withOptions ? optionsOf(service, category) : []).map(option => (
                    <ServiceOption
                      key={option.sku}
                      isExtra
                      service={{...option, name: option.name && serviceLabel(category, option.name)}}
                      priceText={Number(option.price) ? offerPrice(option) : ''}
                      isChosen={isChosen && selection.options[category]?.sku === option.sku}
                      disabled={!isChosen}
                      onPress={() => onChange(toggleOption(selection, category, option))}
                    />
                  ))}
                </View>
              );
            })}
          </View>
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  title: {padding: DEFAULT_SIZE},
  sections: {gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE},
  section: leafCorners,
  category: {padding: DEFAULT_SIZE},
});
