import {useRef, useState} from 'react';
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import type {BuyBackConfig} from '@/models/content';
import type {BuyBackRequest} from '@/models/promotions';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {BuyBackQuestions} from './BuyBackQuestions';
import {bestOffer, type BuyBackAssessment, type BuyBackDevice, handleSearch, nameOf} from './estimate';
import type {useTradeIn} from './useTradeIn';

const SCROLL_DELAY = 300; // ms

const ESTIMATED = 0;
const ACCEPTED = 1;
const DECLINED = 2;

interface EstimateSheetProps extends ReturnType<typeof useTradeIn> {
  texts: BuyBackConfig['modalInfo'];
  onClose: () => void;
}

/** Finds the shopper's telephone, asks for its condition and tells what it is worth. Begins anew when it is opened again. */
export function EstimateSheet({
  texts,
  buybackInfo,
  hasFailed,
  reload,
  report,
  accept,
  onClose,
}: EstimateSheetProps) {
  const {roles} = useTheme();
  const column = useRef<ScrollView>(null);
  const [searchText, setSearchText] = useState('');
  const [device, setDevice] = useState<BuyBackDevice>();
  /** The estimate for the shopper to accept. Without a price the phone isn't accepted. */
  const [estimate, setEstimate] = useState<{price?: number; request?: BuyBackRequest}>();

  const search = (text: string) => {
    setSearchText(text);
    setDevice(undefined);
    setEstimate(undefined);
  };
  const onSelectedDevice = (selected: BuyBackDevice) => {
    Keyboard.dismiss();
    setDevice(selected);
    setEstimate(undefined);
  };

  const verifyPriceProduct = ({questions, weakestGrade}: BuyBackAssessment) => {
    if (!device || !buybackInfo) {
      return;
    }
    const price = bestOffer(device, weakestGrade);
    if (price === undefined) {
      setEstimate({});
      return;
    }
    const {make, model, memory} = device;
    const request: BuyBackRequest = {
      reference_number: buybackInfo.reference_number,
      make,
      model,
      memory,
      device_grade: weakestGrade,
      offer_price: price,
      offer_status: ESTIMATED,
      questions,
    };
    setEstimate({price, request});
    report(request);
  };

  const devices = buybackInfo?.devices ?? [];
  const price = estimate && (estimate.price ?? 0);
  const request = price ? estimate?.request : undefined;

  return (
    <ScrollView
      ref={column}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.column}
    >
      <Text variant="title" role="heading">
        {texts.title}
      </Text>
      <Text variant="body">{texts.subTitle}</Text>
      {hasFailed ? (
        <LoadFailure onRetry={reload} />
      ) : (
        <>
          <VMTextInput
            bottomSheetContainer
            labelText="Alege model de telefon"
            placeholderText="Cauta dispozitivul tau"
            testID="BuyBack/Search"
            value={device ? nameOf(device, devices) : searchText}
            onChange={search}
            icon={<VMIconFont name="search" size={25} color={roles.text} />}
          />
          {!device &&
            handleSearch(devices, searchText).map((match, index) => (
              <Touchable
                key={index}
                testID="BuyBack/Device"
                style={[styles.device, {borderBottomColor: roles.divider}]}
                onPress={() => onSelectedDevice(match)}
              >
                <Text variant="body">{nameOf(match, devices)}</Text>
              </Touchable>
            ))}
        </>
      )}
      {device && buybackInfo && (
        <BuyBackQuestions
          buybackInfo={buybackInfo}
          unavailableMessage={texts.buybackUnavailableMessage}
          offerPrice={price}
          onSubmit={verifyPriceProduct}
          onLayout={() => setTimeout(() => column.current?.scrollToEnd({animated: true}), SCROLL_DELAY)}
        />
      )}
      {request && (
        <View style={styles.decision}>
          <Text variant="label">Esti de acord cu pretul oferit?</Text>
          <View style={styles.buttons}>
            <VMButton
              width="48%"
              size="medium"
              look="filled"
              accessabilityLabel="BuyBack/Accept"
              onPress={() => {
                accept({...request, offer_status: ACCEPTED});
                onClose();
              }}
            >
              Da
            </VMButton>
            <VMButton
              width="48%"
              size="medium"
              look="outlined"
              accessabilityLabel="BuyBack/Decline"
              onPress={() => {
                report({...request, offer_status: DECLINED});
                onClose();
              }}
            >
              Nu
            </VMButton>
          </View>
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: {gap: DEFAULT_SIZE, padding: MEDIUM_SIZE},
  device: {minHeight: 44, justifyContent: 'center', borderBottomWidth: 1},
  decision: {gap: SMALL_SIZE},
  buttons: {flexDirection: 'row', justifyContent: 'space-between'},
});
