import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {LabelledCheckbox} from '@/components/form/LabelledCheckbox';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {InstalmentsField} from '@/features/checkout/payment/InstalmentsField';
import {
  createOnlineCardWithClick,
  createOnlineCardWithMyCard,
} from '@/features/checkout/payment/paymentMethodData';
import {SavedCardRow} from '@/features/checkout/payment/SavedCardRow';
import {isExpired} from '@/features/payment/isExpired';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import type {CheckoutPaymentMethod, PaymentMethodData} from '@/models/payments';
import {ModalNames} from '@/navigation/sheetNames';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {PayByCardInfoPopup} from './PayByCardInfoPopup';

interface CardMethodProps {
  method: CheckoutPaymentMethod;
  /** The present choice. */
  payment: PaymentMethodData;
  /** The choice comes from an earlier visit. A new one starts with a saved card. */
  isRecorded: boolean;
  onChange: (payment: PaymentMethodData, isComplete: boolean) => void;
}

type CardData = {enable_pbc?: boolean; card_token?: {id?: string; installments?: Id}};

/** Pays with a card at the card processor: a saved one, perhaps in instalments, or another. */
export function CardMethod({method, payment, isRecorded, onChange}: CardMethodProps) {
  const {colors} = useTheme();
  const {card_tokens, enable_pbc: canKeepCard} = method.options ?? {};
  const cards = Object.values(card_tokens ?? {}).filter(card => !isExpired(card));
  const {card_token: token, enable_pbc: keepsCard = false} = (payment.form_data ?? {}) as CardData;
  const [usesSavedCard, setUsesSavedCard] = useState(
    cards.length > 0 && (!isRecorded || token !== undefined),
  );
  const card = usesSavedCard ? (cards.find(({id}) => String(id) === token?.id) ?? cards[0]) : undefined;
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  const closeInfo = () => setIsInfoOpen(false);

  const choose = (chosen = card, rate?: Id) =>
    onChange(createOnlineCardWithMyCard(chosen, rate), !chosen?.installments?.length || rate !== undefined);
  const begin = useEffectEvent(() => {
    if (card) {
      const earlier = token?.id === String(card.id) ? String(token.installments) : undefined;
      choose(
        card,
        card.installments?.find(rate => String(rate) === earlier),
      );
    } else if (token) {
      // The cart's saved card has expired or was deleted.
      onChange(createOnlineCardWithClick(false), true);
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
              <InstalmentsField
                choices={saved.installments}
                chosen={token?.installments}
                onChoose={rate => choose(saved, rate)}
              />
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
            onPress={() => setIsInfoOpen(true)}
          />
        </View>
      )}
      <BottomModal
        white
        name={ModalNames.PayByClickInfoSheetContent}
        visible={isInfoOpen}
        onClose={closeInfo}
      >
        <PayByCardInfoPopup onDismiss={closeInfo} />
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  body: {paddingBottom: DEFAULT_SIZE},
  inset: {paddingHorizontal: DEFAULT_SIZE, paddingBottom: SMALL_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  tick: {flex: 1},
});
