import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMDropdown} from '@/components/VMDropdown/VMDropdown';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {LabelledCheckbox} from '@/features/addresses/LabelledCheckbox';
import {
  createOnlineCardWithClick,
  createOnlineCardWithMyCard,
} from '@/features/cart/payment/paymentMethodData';
import {ChoiceSheet} from '@/features/payment/ChoiceSheet';
import {SavedCardRow} from '@/features/payment/SavedCardRow';
import {isExpired} from '@/features/payment/savedCards';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import type {CheckoutPaymentMethod, PaymentMethodData} from '@/models/payments';
import {ModalNames} from '@/navigation/routes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {PayByCardInfoPopup} from './PayByCardInfoPopup';

interface CardMethodProps {
  method: CheckoutPaymentMethod;
  /** The choice so far. */
  payment: PaymentMethodData;
  onChange: (payment: PaymentMethodData, isComplete: boolean) => void;
}

type CardData = {enable_pbc?: boolean; card_token?: {id?: string; installments?: Id}};

/** Pays with a card at the card processor: a saved one, perhaps in instalments, or another. */
export function CardMethod({method, payment, onChange}: CardMethodProps) {
  const {colors} = useTheme();
  const {card_tokens, enable_pbc: canKeepCard} = method.options ?? {};
  const cards = Object.values(card_tokens ?? {}).filter(card => !isExpired(card));
  const {card_token: token, enable_pbc: keepsCard = false} = (payment.form_data ?? {}) as CardData;
  const [usesSavedCard, setUsesSavedCard] = useState(cards.length > 0);
  const card = usesSavedCard ? (cards.find(({id}) => String(id) === token?.id) ?? cards[0]) : undefined;
  const [openSheet, setOpenSheet] = useState<'rates' | 'info'>();
  const close = () => setOpenSheet(undefined);

  const choose = (chosen = card, rate?: Id) =>
    onChange(createOnlineCardWithMyCard(chosen, rate), !chosen?.installments?.length || rate !== undefined);
  const begin = useEffectEvent(() => {
    if (card) {
      choose(card, token?.id === String(card.id) ? token.installments : undefined);
    }
  });
  useEffect(() => begin(), []);

  const toggleSavedCard = () => {
    setUsesSavedCard(!usesSavedCard);
    if (usesSavedCard) {
      onChange(createOnlineCardWithClick(false), true);
    } else {
      choose(cards[0]);
    }
  };

  if (cards.length === 0 && !canKeepCard) {
    return null;
  }
  return (
    <View style={styles.body}>
      {cards.length > 0 && (
        <View style={styles.inset}>
          <LabelledCheckbox
            label={t('basket:checkout:payu:useSavedCreditCard')}
            checked={usesSavedCard}
            testID="Payment/UseSavedCard"
            onPress={toggleSavedCard}
          />
        </View>
      )}
      {usesSavedCard &&
        cards.map(saved => (
          <SavedCardRow
            key={saved.id}
            card={saved}
            isChosen={saved === card}
            onPress={() => saved !== card && choose(saved)}
          >
            {saved === card && !!saved.installments?.length && (
              <View style={styles.rates}>
                <Text variant="label">
                  {t('basket:checkout:payu:rateNumber')}
                  <Text tone="primary">*</Text>
                </Text>
                <VMDropdown
                  selected={token?.installments === undefined ? undefined : String(token.installments)}
                  placeholder={t('basket:checkout:payu:rateNumber')}
                  containerStyle={styles.field}
                  onPress={() => setOpenSheet('rates')}
                />
              </View>
            )}
          </SavedCardRow>
        ))}
      {!usesSavedCard && canKeepCard && (
        <View style={[styles.inset, styles.row]}>
          <View style={styles.tick}>
            <LabelledCheckbox
              label={t('basket:checkout:payu:payByClick')}
              checked={keepsCard}
              testID="Payment/KeepCard"
              onPress={() => onChange(createOnlineCardWithClick(!keepsCard), true)}
            />
          </View>
          <VMIconFont
            name="info"
            size={20}
            color={colors.primaryColor}
            label={t('basket:checkout:payu:payByCardInfoTitle')}
            onPress={() => setOpenSheet('info')}
          />
        </View>
      )}
      <ChoiceSheet
        title={t('basket:checkout:payu:rateNumber')}
        isOpen={openSheet === 'rates'}
        onClose={close}
        choices={card?.installments?.map(String) ?? []}
        chosen={String(token?.installments)}
        onChoose={position => choose(card, card?.installments?.[position])}
      />
      <BottomModal
        white
        name={ModalNames.PayByClickInfoSheetContent}
        visible={openSheet === 'info'}
        onClose={close}
      >
        <PayByCardInfoPopup onDismiss={close} />
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  body: {paddingBottom: DEFAULT_SIZE},
  inset: {paddingHorizontal: DEFAULT_SIZE, paddingBottom: SMALL_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  tick: {flex: 1},
  rates: {gap: 6, paddingHorizontal: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE},
  field: {marginBottom: 0},
});
