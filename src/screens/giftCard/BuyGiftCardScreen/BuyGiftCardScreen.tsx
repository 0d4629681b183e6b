/*
 * Shows the gift card form and sends its values to the cart. The text fields live in one form
 * control, while the chosen preset amount is kept beside it in component state and shared with the
 * amount picker. Pressing the bar below the form runs validation first; valid values and the
 * preset are then turned into a cart item and handed to the sending hook. That hook also supplies
 * the busy state shown by the bar.
 */
import {useState} from 'react';
import {Image, StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSelector} from 'react-redux';

import {iconsNames} from '@/brands/iconsNames';
import {FormScrollView} from '@/components/form/FormScrollView';
import {FormTextField} from '@/components/form/FormTextField';
import {useAppForm} from '@/components/form/useAppForm';
import {useFormRules} from '@/components/form/useFormRules';
import {PictureOverlay} from '@/components/PictureField/PictureOverlay';
import {Screen} from '@/components/Screen/Screen';
import {useBackToTabs} from '@/features/session/useBackToTabs';
import {t} from '@/i18n';
import {getAuthInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {AddGiftCardBar, GIFT_CARD_BAR_HEIGHT} from './AddGiftCardBar';
import {EMPTY_FORM, giftCardItem, giftCardRules, type GiftCardValues, repeatedEmailRules} from './giftCard';
import {GiftCardInfo} from './GiftCardInfo';
import {GiftCardValue} from './GiftCardValue';
import {useAddGiftCard} from './useAddGiftCard';

/** Sells a gift card, which is e-mailed to its receiver. */
export function BuyGiftCardScreen() {
  const {width} = useWindowDimensions();
  // Going back from this screen leads to the tabs, through the header's back handler.
  const openTabs = useBackToTabs();
  const customer = useSelector(getAuthInfoState)?.customer;
  const {email: emailRules} = useFormRules();
  // Undefined means that the shopper types an amount, which is also the state the screen opens in.
  // A preset lives outside the form, so it has to be passed along separately on submit.
  const [presetValue, setPresetValue] = useState<number>();
  // Both names are needed to fill in the sender. "Ana" and "Pop" give "Ana Pop", while a missing
  // or empty last name leaves the field blank instead of showing half a name.
  const hasName = customer?.first_name && customer.last_name;
  const {control, getValues, handleSubmit} = useAppForm<GiftCardValues>({
    defaultValues: EMPTY_FORM,
    values: {...EMPTY_FORM, buyerName: hasName ? `${customer.first_name} ${customer.last_name}` : ''},
  });
  const {send, isBusy} = useAddGiftCard();

  // handleSubmit returns a function, so nothing is sent until the bar calls it. The callback runs
  // only with values that passed the field rules, which is why the item can be built here without
  // checking them again.
  const addToCart = handleSubmit(values => send(giftCardItem(values, presetValue)));

  return (
    <Screen title={t('giftcard:title')} headerProps={{showSearchIcon: false}} onBack={openTabs}>
      <FormScrollView control={control} contentContainerStyle={styles.column} fieldsStyle={styles.fields}>
        <View style={styles.banner}>
          <Image
            source={iconsNames.giftcardBanner}
            resizeMode="contain"
            accessible={false}
            style={{width, height: width * 0.67}}
          />
          <PictureOverlay />
        </View>
        <Text variant="title" role="heading">
          {t('giftcard:senderDetails')}
        </Text>
        <FormTextField
          control={control}
          name="buyerName"
          labelText={t('giftcard:senderName')}
          required
          rules={giftCardRules.name}
          testID="buyerNameField"
        />
        <FormTextField
          control={control}
          name="buyerMessage"
          labelText={t('giftcard:receiverMessage')}
          required
          multiline
          autoCapitalize="sentences"
          information={t('giftcard:information')}
          rules={giftCardRules.message}
          testID="buyerMessageField"
        />
        <Text variant="title" role="heading" style={styles.heading}>
          {t('giftcard:receiverDetails')}
        </Text>
        <FormTextField
          control={control}
          name="receiverName"
          labelText={t('giftcard:receiverName')}
          required
          rules={giftCardRules.name}
          testID="receiverNameField"
        />
        <FormTextField
          control={control}
          name="receiverEmail"
          labelText={t('giftcard:receiverEmail')}
          required
          keyboardType="email-address"
          autoCapitalize="none"
          rules={emailRules}
          testID="receiverEmailField"
        />
        <FormTextField
          control={control}
          name="receiverEmailConfirm"
          labelText={t('giftcard:receiverEmailConfirm')}
          required
          keyboardType="email-address"
          autoCapitalize="none"
          rules={repeatedEmailRules(() => getValues('receiverEmail'))}
          testID="receiverEmailConfirmField"
        />
        <GiftCardValue control={control} presetValue={presetValue} onChoose={setPresetValue} />
        <GiftCardInfo />
      </FormScrollView>
      <AddGiftCardBar isAdding={isBusy} onPress={() => void addToCart()} />
    </Screen>
  );
}

/**
 * The column's side padding is cancelled for the banner by an equal negative margin, so a picture
 * as wide as the window reaches both edges; change the two together. The bottom padding adds the
 * bar's height to the usual spacing, to leave room for the bar that stands outside the scroll
 * view.
 */
const styles = StyleSheet.create({
  column: {padding: DEFAULT_SIZE, paddingTop: 0, paddingBottom: GIFT_CARD_BAR_HEIGHT + MEDIUM_SIZE},
  fields: {gap: DEFAULT_SIZE},
  banner: {marginHorizontal: -DEFAULT_SIZE},
  heading: {marginTop: MEDIUM_SIZE},
});
