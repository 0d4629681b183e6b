import {useWindowDimensions} from 'react-native';
import {useSelector} from 'react-redux';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {LabelledCheckbox} from '@/components/form/LabelledCheckbox';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {AbroadPlaceFields} from '@/features/addresses/AddressForm/AbroadPlaceFields';
import {AddressField} from '@/features/addresses/AddressForm/AddressField';
import {AddressFormFrame} from '@/features/addresses/AddressForm/AddressFormFrame';
import {CompanyFields} from '@/features/addresses/AddressForm/CompanyFields';
import {CountryField} from '@/features/addresses/AddressForm/CountryField';
import {CountryPhoneField} from '@/features/addresses/AddressForm/CountryPhoneField';
import {CustomerTypeChoice} from '@/features/addresses/AddressForm/CustomerTypeChoice';
import {DomesticPlaceFields} from '@/features/addresses/AddressForm/DomesticPlaceFields';
import {t} from '@/i18n';
import {ModalNames} from '@/navigation/sheetNames';
import {getLoadingState} from '@/state/selectors';

import {checkFiscalCode, nameRules, streetRules} from './olderRules';
import {type OlderAddressFormOptions, useOlderAddressForm} from './useOlderAddressForm';

interface VMAddressFormPopUpProps extends OlderAddressFormOptions {
  isOpen: boolean;
  title?: string;
  /** Shows the extra transport charge for the chosen place. */
  showShippingTaxes?: boolean;
}

/** The address form of the older checkout in its sheet. It is reset each time the sheet opens. */
export function VMAddressFormPopUp({isOpen, ...form}: VMAddressFormPopUpProps) {
  const {height} = useWindowDimensions();
  return (
    <BottomModal
      name={ModalNames.AdressFormSheetContent}
      visible={isOpen}
      snapPoints={[height - 100]}
      onClose={form.onClose}
    >
      <OlderAddressForm {...form} />
    </BottomModal>
  );
}

function OlderAddressForm({
  title,
  showShippingTaxes = false,
  ...options
}: Omit<VMAddressFormPopUpProps, 'isOpen'>) {
  const state = useOlderAddressForm(options);
  const isLoading = useSelector(getLoadingState);
  const {isNew, isCompany, isDomestic, countries, isUserLoggedIn} = state;

  return (
    <AddressFormFrame
      control={state.form.control}
      title={title}
      isNew={isNew}
      buttons={
        <VMBottomActionArea
          isFlat
          secondaryButton={t('misc:cancel')}
          onPressSecondaryButton={options.onClose}
          primaryButton={isNew ? t('misc:add') : t('misc:apply')}
          primaryButtonAccessibilityLabel="AddressForm/Save"
          isPrimaryButtonDisabled={isLoading}
          onPressPrimaryButton={() => void state.submit()}
        />
      }
    >
      {/* Unlike in the current checkout, deliveries to companies are possible. */}
      <CustomerTypeChoice
        state={{...state, isInCheckout: false, isDomestic: true, fromBilling: false, fromAbroad: false}}
      />
      <AddressField state={state} name="first_name" next="last_name" rules={nameRules} />
      <AddressField
        state={state}
        name="last_name"
        next={isCompany ? 'company_fiscal_code' : 'street'}
        rules={nameRules}
      />
      <CountryField state={state} emptied={['telephone']} disabled={countries.length < 2} />
      {!isUserLoggedIn && <AddressField state={state} name="email" disabled />}
      {isCompany && <CompanyFields state={state} checkCode={checkFiscalCode} />}
      {isDomestic ? (
        <>
          <DomesticPlaceFields
            state={{
              ...state,
              isInCheckout: showShippingTaxes,
              fromBilling: false,
              filterRegions: undefined,
            }}
            streetRules={streetRules}
          />
          <CountryPhoneField state={state} />
        </>
      ) : (
        <>
          <CountryPhoneField state={state} />
          <AbroadPlaceFields state={state} />
        </>
      )}
      {isUserLoggedIn && (
        <LabelledCheckbox
          label={t('basket:checkout:saveAddresses')}
          checked={state.savesAddress}
          testID="AddressForm/SaveToAccount"
          onPress={state.toggleSavesAddress}
        />
      )}
    </AddressFormFrame>
  );
}
