import {useState} from 'react';
import {useWatch} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import type {FormRuleSet} from '@/components/form/rules';
import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {useRegions} from '@/features/stores/useRegions';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {ExtraTaxesForDelivery} from '../ExtraTaxesForDelivery';
import {findPlace, regionsWithCode} from '../places/findPlace';
import {PlacesModal} from '../places/PlacesModal';
import {useCities} from '../places/useCities';
import {useShippingTax} from '../useShippingTax';
import {AddressField} from './AddressField';
import {PlaceField} from './PlaceField';
import type {AddressFormState} from './useAddressForm';

interface DomesticPlaceFieldsProps {
  state: Pick<
    AddressFormState,
    'form' | 'lookup' | 'isCompany' | 'isInCheckout' | 'fromBilling' | 'filterRegions'
  >;
  streetRules?: FormRuleSet;
}

/** County, locality and street of an address in Romania. */
export function DomesticPlaceFields({state, streetRules}: DomesticPlaceFieldsProps) {
  const {form, lookup, isCompany, isInCheckout, fromBilling, filterRegions} = state;
  const [openPicker, setOpenPicker] = useState<'region' | 'city'>();
  const [regionName, cityName] = useWatch({control: form.control, name: ['region', 'city']});
  const regions = useRegions();
  const region = findPlace(regions.data, regionName);
  const cities = useCities(region);
  const tax = useShippingTax(isInCheckout && !fromBilling ? {region: regionName, city: cityName} : undefined);
  const closePicker = () => setOpenPicker(undefined);

  const choose = (name: 'region' | 'city', value: string) => {
    const previous = name === 'region' ? regionName : cityName;
    if (value !== previous && form.getValues('zip_code')) {
      // There is no field for the zip code, which is that of the previous place.
      form.setValue('zip_code', '');
    }
    if (name === 'region' && value !== previous) {
      form.setValue('city', '');
    }
    form.setValue(name, value, {shouldValidate: true});
    closePicker();
  };

  return (
    <>
      <PlaceField
        state={state}
        name="region"
        label="Judet"
        placeholder={t('basket:checkout:selectRegion')}
        disabled={isCompany && lookup.locks.region}
        onPress={() => setOpenPicker('region')}
      />
      <PlaceField
        state={state}
        name="city"
        label="Localitate"
        placeholder={region ? t('basket:checkout:selectCity') : t('basket:checkout:noRegionSelected')}
        disabled={!region}
        onPress={() => setOpenPicker('city')}
      />
      <AddressField
        state={state}
        name="street"
        rules={streetRules}
        multiline
        disabled={isCompany && lookup.locks.street}
        labelExtraInfo={isCompany && lookup.isBusy && <LottieAnimation width={14} height={14} />}
      />
      {tax !== undefined && (
        <View style={styles.tax}>
          <ExtraTaxesForDelivery taxes={tax} />
        </View>
      )}
      <PlacesModal
        title={t('basket:checkout:selectRegion')}
        searchPlaceholder={t('basket:checkout:searchRegion')}
        testID="AddressForm/Regions"
        visible={openPicker === 'region'}
        onCloseModal={closePicker}
        places={regions.data && regionsWithCode(regions.data, filterRegions)}
        hasFailed={regions.hasFailed}
        onRetry={regions.reload}
        selectedPlace={region}
        onSelect={({name}) => choose('region', name)}
      />
      <PlacesModal
        title={t('basket:checkout:selectCity')}
        searchPlaceholder={t('basket:checkout:searchCity')}
        testID="AddressForm/Cities"
        visible={openPicker === 'city'}
        onCloseModal={closePicker}
        places={cities.data}
        hasFailed={cities.hasFailed}
        onRetry={cities.reload}
        selectedPlace={findPlace(cities.data, cityName)}
        onSelect={({name}) => choose('city', name)}
      />
    </>
  );
}

const styles = StyleSheet.create({tax: {marginBottom: DEFAULT_SIZE}});
