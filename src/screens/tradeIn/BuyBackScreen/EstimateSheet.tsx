/*
 * Leads from a search text to a device, from its condition to a price, and from there to a
 * decision. The list shows the matches until a device is chosen; then it is empty and the
 * questions appear in its footer. Completed answers become an estimate, which is reported at once.
 * A price above 0 brings up the decision, which sends the same request again with another status
 * and closes the sheet.
 */
import {useRef, useState} from 'react';
import {FlatList, Keyboard, StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import type {BuyBackConfig} from '@/models/content';
import type {BuyBackRequest} from '@/models/promotions';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {BuyBackQuestions} from './BuyBackQuestions';
import {bestOffer, type BuyBackAssessment, type BuyBackDevice, handleSearch, nameOf} from './estimate';
import {OfferDecision} from './OfferDecision';
import type {useTradeIn} from './useTradeIn';

/**
 * scrollToEnd goes to the end the list knows of at that moment, so the scroll waits a little after
 * the result has been laid out.
 */
const SCROLL_DELAY = 300; // ms

/**
 * The values of offer_status: the first goes out with each calculated price, the others with the
 * shopper's decision.
 */
const ESTIMATED = 0;
const ACCEPTED = 1;
const DECLINED = 2;

/**
 * Takes whatever useTradeIn returns except isAccepting, which the screen uses itself.
 */
interface EstimateSheetProps extends Omit<ReturnType<typeof useTradeIn>, 'isAccepting'> {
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
  const listRef = useRef<FlatList<BuyBackDevice>>(null);
  // Kept when a device is chosen, although the field then shows the name of the device.
  const [searchText, setSearchText] = useState('');
  // Decides between the two states of the sheet: undefined shows the matches, a device shows the
  // questions.
  const [device, setDevice] = useState<BuyBackDevice>();
  /** The offer for the phone. With the price 0 the phone isn't accepted. */
  const [estimate, setEstimate] = useState<{price: number; request?: BuyBackRequest}>();

  // Typing gives up the chosen device together with its estimate, so a price never stands beside
  // another device's name.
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

  // Turns an assessment into a price for the chosen device. Without an offer for the grade, the
  // estimate is 0 and nothing is reported. With one, even of 0, the request is kept for the
  // decision and reported. It runs again for each changed answer, and so reports again.
  const verifyPriceProduct = ({questions, weakestGrade}: BuyBackAssessment) => {
    if (!device || !buybackInfo) {
      return;
    }
    const price = bestOffer(device, weakestGrade);
    // Compares with undefined because 0 is a real price: it has to pass on to the report, and a
    // plain truth test would stop it here.
    if (price === undefined) {
      setEstimate({price: 0});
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

  // Empty until the data has arrived. The search runs on each render, so a text typed earlier
  // finds its devices without being typed again.
  const devices = buybackInfo?.devices ?? [];
  // With the price 0 the estimate may still hold a request, because it was reported. It is left
  // out here, so that the shopper isn't asked to accept nothing.
  const request = estimate?.price ? estimate.request : undefined;

  // The position serves as key because names need not be unique. Taps on a device are handled
  // while the keyboard is open, so one tap both selects and, through onSelectedDevice, closes it.
  return (
    <FlatList
      ref={listRef}
      data={device ? [] : handleSearch(devices, searchText)}
      keyExtractor={(_, index) => String(index)}
      renderItem={({item}) => (
        <Touchable
          testID="BuyBack/Device"
          style={[styles.device, {borderBottomColor: roles.divider}]}
          onPress={() => onSelectedDevice(item)}
        >
          <Text variant="body">{nameOf(item, devices)}</Text>
        </Touchable>
      )}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <View style={styles.column}>
          <Text variant="title" role="heading">
            {texts.title}
          </Text>
          <Text variant="body">{texts.subTitle}</Text>
          {hasFailed ? (
            <LoadFailure onRetry={reload} />
          ) : (
            <VMTextInput
              bottomSheetContainer
              labelText="Alege model de telefon"
              placeholderText="Cauta dispozitivul tau"
              testID="BuyBack/Search"
              value={device ? nameOf(device, devices) : searchText}
              onChange={search}
              icon={<VMIconFont name="search" size={25} color={roles.text} />}
            />
          )}
        </View>
      }
      ListFooterComponent={
        device && buybackInfo ? (
          <View style={styles.column}>
            <BuyBackQuestions
              buybackInfo={buybackInfo}
              unavailableMessage={texts.buybackUnavailableMessage}
              offerPrice={estimate?.price}
              onSubmit={verifyPriceProduct}
              onLayout={() => setTimeout(() => listRef.current?.scrollToEnd({animated: true}), SCROLL_DELAY)}
            />
            {request && (
              <OfferDecision
                onAccept={() => {
                  // The sending belongs to the screen's hook, so closing the sheet right after it
                  // doesn't end it. The outcome is told by a message.
                  accept({...request, offer_status: ACCEPTED});
                  onClose();
                }}
                onDecline={() => {
                  // A refusal goes through report, so its failure is logged and not shown.
                  report({...request, offer_status: DECLINED});
                  onClose();
                }}
              />
            )}
          </View>
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  content: {padding: MEDIUM_SIZE},
  column: {gap: DEFAULT_SIZE},
  device: {minHeight: 56, justifyContent: 'center', borderBottomWidth: 1},
});
