import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {InstalmentsField} from '@/features/checkout/payment/InstalmentsField';
import {
  createOnlineCardWithClick,
  createOnlineCardWithMyCard,
} from '@/features/checkout/payment/paymentMethodData';
import {SavedCardRow} from '@/features/checkout/payment/SavedCardRow';
import {isExpired} from '@/features/payment/isExpired';
import type {Id} from '@/models/common';
import type {SavedPaymentCard} from '@/models/payments';
import {updatePaymentType} from '@/state/cartSelection/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {AddNewCard} from './AddNewCard';
import type {PaymentBodyProps} from './CartPaymentMethod';

/** `card`: a saved card, "new" for one entered on the processor's page (saved if `isKept`), or undefined. */
type Choice = {card?: SavedPaymentCard | 'new'; rate?: Id; isKept?: boolean};

const isComplete = ({card, rate}: Choice) =>
  card !== undefined && (card === 'new' || !card.installments?.length || rate !== undefined);

const paymentOf = ({card, rate, isKept}: Choice) =>
  createOnlineCardWithMyCard(card === 'new' ? undefined : card, rate, isKept);

/** Card payment through the processor, with a saved card, possibly in instalments, or a new one. */
export function PayUMethod({method, onHandleValidData}: PaymentBodyProps) {
  const dispatch = useAppDispatch();
  const {card_tokens, enable_pbc} = method.options ?? {};
  // Only visible cards can be selected.
  const cards = enable_pbc ? Object.values(card_tokens ?? {}) : [];
  const hasCards = cards.length > 0;
  const [choice, setChoice] = useState<Choice>(() => ({
    card: hasCards ? cards.find(card => card.is_default && !isExpired(card)) : 'new',
  }));

  const choose = (next: Choice) => {
    setChoice(next);
    dispatch(updatePaymentType(paymentOf(next)));
    onHandleValidData(isComplete(next));
  };
  const begin = useEffectEvent(() => {
    const isUntouched = !hasCards && choice.isKept === undefined;
    // A card selected on an earlier visit may no longer exist.
    dispatch(updatePaymentType(isUntouched ? createOnlineCardWithClick(false) : paymentOf(choice)));
    onHandleValidData(isComplete(choice));
  });
  // New cards or instalments reset this component, also below the summary, which orders with the card chosen before.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) {
      begin();
    }
  }, [isFocused]);

  // Not the record itself: the methods are requested again when the cart refuses one.
  const chosenId = choice.card === 'new' ? undefined : choice.card?.id;

  return (
    <View style={styles.body}>
      {cards.map(card => {
        const isChosen = card.id === chosenId;
        return (
          <SavedCardRow
            key={card.id}
            card={card}
            isChosen={isChosen}
            onPress={() => choose(isChosen ? {} : {card, rate: card.installments?.[0]})}
          >
            {isChosen && !!card.installments?.length && (
              <InstalmentsField
                choices={card.installments}
                chosen={choice.rate}
                onChoose={rate => choose({card, rate})}
              />
            )}
          </SavedCardRow>
        );
      })}
      <AddNewCard
        isChosen={choice.card === 'new'}
        isKept={choice.isKept ?? false}
        hasSavedCards={hasCards}
        onChoose={isKept => choose({card: 'new', isKept})}
      />
    </View>
  );
}

const styles = StyleSheet.create({body: {paddingBottom: DEFAULT_SIZE}});
