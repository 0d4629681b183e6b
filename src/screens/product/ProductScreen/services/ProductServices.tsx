/*
 * Shows a card for one kind of service: a title, then the offers sorted by price, each followed by
 * its options. The card holds no selection of its own. A press works out the next ServiceChoice
 * from the choice prop and hands it to onServiceSelect, and the result comes back through the
 * props. A choice names one service and at most one of its options.
 */
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {ServiceOption} from '@/features/cart/ExtraServices/ServiceOption';
import type {ProductService} from '@/features/products/model/ServicesLinks';
import {findText} from '@/i18n';
import type {ServiceType} from '@/models/product';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {byPrice, extraOptionsOf, type ServiceChoice} from './serviceChoices';

interface ProductServicesProps {
  serviceKey: ServiceType;
  serviceOptions: readonly ProductService[];
  /**
   * Undefined while nothing of this kind is selected. No offer is then marked as chosen, and the
   * options below the offers are disabled.
   */
  choice: ServiceChoice | undefined;
  /** Called with undefined when the selected option is pressed again. */
  onServiceSelect: (kind: ServiceType, choice: ServiceChoice | undefined) => void;
  /** Called before the page that explains the service opens. */
  onRedirect: () => void;
}

/** The offers of one kind of service, each with its options. */
export function ProductServices({
  serviceKey,
  serviceOptions,
  choice,
  onServiceSelect,
  onRedirect,
}: ProductServicesProps) {
  const {colors, roles} = useTheme();
  // byPrice returns a sorted copy, so the array in the props keeps its order.
  const options = byPrice(serviceOptions);
  // The first offer after sorting supplies the link for the whole card. Without an offer or a
  // link, the title becomes a plain header that can't be pressed.
  const explanation = options[0]?.service_details_url;
  const title = findText(`servicesName:${serviceKey}`);

  // onRedirect comes before the navigation because the card may be inside a modal: ServicesSheet
  // passes its onClose here.
  const openExplanation = () => {
    onRedirect();
    navigateTo(ScreenRoutes.ServicesScreen, {url: explanation, serviceType: serviceKey});
  };

  return (
    <View style={[styles.card, {backgroundColor: roles.surface}]}>
      {explanation ? (
        <Touchable
          role="link"
          ignoresDoubleTap
          testID={`Product/ServicePage/${serviceKey}`}
          style={styles.header}
          onPress={openExplanation}
        >
          <Text variant="heading" style={styles.title}>
            {title}
          </Text>
          <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
        </Touchable>
      ) : (
        <View style={styles.header}>
          <Text variant="heading" accessibilityRole="header">
            {title}
          </Text>
        </View>
      )}
      {options.map(option => {
        // Pressing the chosen offer sends undefined, which drops its option too. Pressing another
        // offer sends its sku alone, so an option of the previous offer isn't carried over.
        const isChosen = option.sku === choice?.sku;
        return (
          <View key={option.sku}>
            <ServiceOption
              service={option}
              isChosen={isChosen}
              onPress={() => onServiceSelect(serviceKey, isChosen ? undefined : {sku: option.sku})}
            />
            {extraOptionsOf(option).map(extra => {
              // The offer must be chosen as well, because two offers may have an option with the
              // same sku. With the choice {sku: 'A', extraSku: 'X'}, X is marked below A but not
              // below B. Pressing X again sends 'A' with an undefined extraSku, so the service
              // itself stays selected.
              const isExtraChosen = isChosen && extra.sku === choice?.extraSku;
              return (
                <ServiceOption
                  key={extra.sku}
                  service={extra}
                  isExtra
                  isChosen={isExtraChosen}
                  disabled={!isChosen}
                  onPress={() =>
                    onServiceSelect(serviceKey, {
                      sku: option.sku,
                      extraSku: isExtraChosen ? undefined : extra.sku,
                    })
                  }
                />
              );
            })}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {...leafCorners},
  header: {minHeight: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: DEFAULT_SIZE},
  title: {flex: 1},
});
