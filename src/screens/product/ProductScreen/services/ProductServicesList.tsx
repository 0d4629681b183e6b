/*
 * Shows a card with a pressable area that has a chip for each kind of service on offer, and below
 * it a row for each selected service and its option. The selection arrives as skus by kind, and
 * chosenServices matches them with the offered services to get the names and prices to draw. The
 * delete buttons report through onServiceSelect, while the other presses call onOpenServices. The
 * card stores nothing itself.
 */
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {extraServices, type ServicesLinks} from '@/features/products/model/ServicesLinks';
import {findText, t} from '@/i18n';
import type {ServiceType} from '@/models/product';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {ChosenServiceRow} from './ChosenServiceRow';
import {chosenServices, type ServiceChoice, type ServiceChoices} from './serviceChoices';

interface ProductServicesListProps {
  services: ServicesLinks;
  /**
   * A kind that was deselected may still be a key here, with the value undefined.
   */
  selectedServices: ServiceChoices;
  /** Called with undefined when the kind of service is deselected. */
  onServiceSelect: (kind: ServiceType, choice: ServiceChoice | undefined) => void;
  onOpenServices: () => void;
}

/** The product's services, and below them the selected ones. */
export function ProductServicesList({
  services,
  selectedServices,
  onServiceSelect,
  onOpenServices,
}: ProductServicesListProps) {
  const {colors, roles} = useTheme();
  // Pairs of a kind and its services. Without any pair the whole card is left out, even if
  // selectedServices still has entries.
  const offered = extraServices(services);
  if (offered.length === 0) {
    return null;
  }
  // A selected sku that is no longer offered gives no entry, so it neither gets a row nor fades a
  // chip. Deleting a service's row sends undefined, which removes its option as well. Deleting the
  // option's row sends the service's sku alone, so the service stays selected.
  const chosen = chosenServices(services, selectedServices);
  return (
    <View style={[styles.card, sharedStyles.shadowContainer, {backgroundColor: roles.surface}]}>
      <Touchable
        label={[
          t('basket:extraServices:addServices'),
          ...offered.map(([kind]) => findText(`servicesName:${kind}`)),
        ].join(', ')}
        testID="Product/Services"
        style={styles.offer}
        onPress={onOpenServices}
      >
        <View style={[styles.plus, {borderColor: colors.callToAction}]}>
          <VMIconFont name="plus" size={12} color={colors.callToAction} />
        </View>
        <View style={styles.chips}>
          {offered.map(([kind]) => (
            <View
              key={kind}
              style={[
                styles.chip,
                {backgroundColor: roles.pressed},
                chosen.some(choice => choice.kind === kind) && styles.takenChip,
              ]}
            >
              <Text variant="captionLabel">{findText(`servicesName:${kind}`)}</Text>
            </View>
          ))}
        </View>
        <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
      </Touchable>
      {chosen.map(({kind, service, extra}) => (
        <View key={kind} style={[styles.chosen, {borderTopColor: roles.divider}]}>
          <ChosenServiceRow
            service={service}
            onPress={onOpenServices}
            onDelete={() => onServiceSelect(kind, undefined)}
          />
          {extra && (
            <ChosenServiceRow
              service={extra}
              isExtra
              onPress={onOpenServices}
              onDelete={() => onServiceSelect(kind, {sku: service.sku})}
            />
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The plus sign's border is a circle because its radius, 11, is half of its width and height.
 * takenChip comes last in the chip's styles and fades a kind that already has a selection. It
 * doesn't disable anything, as the press is handled by the area around the chips.
 */
const styles = StyleSheet.create({
  card: {marginHorizontal: DEFAULT_SIZE, ...leafCorners},
  offer: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  plus: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 11,
  },
  chips: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6},
  chip: {paddingVertical: 5, paddingHorizontal: SMALL_SIZE, borderRadius: 4},
  takenChip: {opacity: 0.5},
  chosen: {paddingVertical: 6, borderTopWidth: 1},
});
