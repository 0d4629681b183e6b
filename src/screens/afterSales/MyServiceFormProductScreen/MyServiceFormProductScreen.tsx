/*
 * Lets the customer describe a defect and send a repair request for the product passed in the
 * route params. `RepairForm` gets its form control and `send` from `useRepairForm`, shows the
 * inputs through `RepairFields`, and keeps the button outside the scroll view. Once the request is
 * in, `isSent` swaps the fields for a confirmation and removes the button, while the product card
 * stays.
 */
import {useState} from 'react';
import {useFormState} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {FormScrollView} from '@/components/form/FormScrollView';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {Screen} from '@/components/Screen/Screen';
import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {MyServiceCard} from '@/features/repairs/MyServiceCard';
import {t} from '@/i18n';
import type {RepairServiceItem} from '@/models/orders';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {RepairFields} from './RepairFields';
import {useRepairForm} from './useRepairForm';

/**
 * Used both for the card in the form and for the message shown when the customer has moved on to
 * another screen.
 */
const SENT = 'Cererea a fost trimisa. Poti vedea statusul acesteia in sectiunea “Cereri initiate”.';
const ROOM_ABOVE_KEYBOARD = 150;

/** The request to repair a product. */
export function MyServiceFormProductScreen() {
  // Without an item only the empty screen frame is drawn. The form is a component of its own, so
  // its hooks run only with a real item.
  const {item} = useRouteParams<'MyServiceFormProductScreen'>() ?? {};
  return (
    <Screen
      hidesTabBar
      title="Trimite un produs in service"
      testID="RepairForm"
      headerProps={{showSearchIcon: false}}
    >
      {item && <RepairForm item={item} />}
    </Screen>
  );
}

function RepairForm({item}: {item: RepairServiceItem}) {
  const insets = useSafeAreaInsets();
  const {colors, roles} = useTheme();
  const navigation = useAppNavigation();
  const addMessage = useAddMessage();
  // Nothing sets this back to false, so a mounted form that was sent offers no second sending.
  const [isSent, setIsSent] = useState(false);
  // Runs on success, which may come after the customer has left. In focus, the confirmation card
  // says enough; out of focus nobody would see it, so the same text goes out as a general message.
  const {control, isBusy, send} = useRepairForm(item, () => {
    setIsSent(true);
    if (!navigation.isFocused()) {
      addMessage(SENT, 'success');
    }
  });
  // Subscribes this component to the form's validity, so the button is redrawn when that changes.
  // The button is disabled while the form is invalid or a request is under way.
  const {isValid} = useFormState({control});

  return (
    <>
      <FormScrollView
        control={control}
        extraScrollHeight={ROOM_ABOVE_KEYBOARD}
        contentContainerStyle={styles.content}
        fieldsStyle={styles.parts}
      >
        <MyServiceCard item={item} />
        {isSent ? (
          <View accessibilityRole="alert">
            <VMWarningCard showIcon={false} message={SENT} style={styles.sent} textStyle={styles.sentText} />
          </View>
        ) : (
          <RepairFields control={control} pickupDays={item.pickup_dates ?? []} />
        )}
      </FormScrollView>
      {!isSent && (
        <VMBottomActionAreaWithLoader
          isFlat
          insets={insets}
          loading={isBusy}
          primaryButton={t('misc:send')}
          primaryButtonAccessibilityLabel="Repair/Send"
          isPrimaryButtonDisabled={!isValid || isBusy}
          primaryButtonDisabledStyle={[styles.disabled, {backgroundColor: colors.secondaryColor}]}
          primaryButtonTextDisabledStyle={{color: roles.textOnButton}}
          onPressPrimaryButton={() => void send()}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: {padding: DEFAULT_SIZE, paddingBottom: MEDIUM_SIZE},
  parts: {gap: MEDIUM_SIZE},
  disabled: {borderWidth: 0, opacity: 0.4},
  sent: {marginTop: 0, marginHorizontal: 0},
  sentText: {textAlign: 'center'},
});
