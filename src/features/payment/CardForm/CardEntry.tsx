import {useState} from 'react';
import {useForm} from 'react-hook-form';
import {ActivityIndicator, StyleSheet, View} from 'react-native';

import {LabelledCheckbox} from '@/components/form/LabelledCheckbox';
import {RadioMark} from '@/components/form/RadioMark';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import type {BrowserFormProps, CardPaymentSettings, StoredCard} from '@/platform/cardPayment/types';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatPriceText} from '@/utils/prices';

import {CardFields, type CardValues} from './CardFields';
import {readExpiry} from './cardInput';

interface CardRowProps {
  name: string;
  isChosen: boolean;
  testID: string;
  onPress: () => void;
}

const CardRow = ({name, isChosen, testID, onPress}: CardRowProps) => (
  <Touchable role="radio" aria-checked={isChosen} testID={testID} style={styles.card} onPress={onPress}>
    <RadioMark isChecked={isChosen} />
    <Text variant="body">{name}</Text>
  </Touchable>
);

/** The card is only saved, not charged. */
export const isOnlySaved = ({amount}: CardPaymentSettings) => amount?.value === 0;

type CardEntryProps = Pick<
  BrowserFormProps,
  'stage' | 'settings' | 'storedCards' | 'problem' | 'onSubmit' | 'onSubmitStored'
>;

/** Selects a saved card, or takes the data of a new one. */
export function CardEntry({stage, settings, storedCards, problem, onSubmit, onSubmitStored}: CardEntryProps) {
  const {colors} = useTheme();
  const {showPreselectedStoredPaymentMethod: choosesStored} = settings.dropin;
  const [storedCard, setStoredCard] = useState<StoredCard | undefined>(
    choosesStored ? storedCards[0] : undefined,
  );
  const [isKept, setIsKept] = useState(false);
  const form = useForm<CardValues>({
    mode: 'onTouched',
    defaultValues: {number: '', expiry: '', cvc: '', holderName: ''},
  });

  const isWaiting = stage !== 'card';
  const submitTyped = form.handleSubmit(({number, expiry, cvc, holderName}) => {
    const {month, year} = readExpiry(expiry)!;
    const card = {
      number: number.replace(/\s/g, ''),
      expiryMonth: month,
      expiryYear: year,
      cvc,
      holderName: holderName.trim(),
    };
    onSubmit(card, isKept);
  });
  const due = settings.amount ? formatPriceText(settings.amount.value / 100) : '';

  return (
    <View>
      {storedCards.length > 0 && (
        <View style={styles.cards}>
          {storedCards.map(card => (
            <CardRow
              key={card.id}
              name={`${card.name} •••• ${card.lastFour}`}
              isChosen={card.id === storedCard?.id}
              testID={`CardForm/Stored/${card.lastFour}`}
              onPress={() => setStoredCard(card)}
            />
          ))}
          <CardRow
            name={t('basket:checkout:payu:anotherCard')}
            isChosen={!storedCard}
            testID="CardForm/AnotherCard"
            onPress={() => setStoredCard(undefined)}
          />
        </View>
      )}
      {!storedCard && (
        <>
          <CardFields form={form} disabled={isWaiting} />
          {settings.card.showStorePaymentField && (
            <LabelledCheckbox
              label={t('basket:checkout:payu:payByClick')}
              checked={isKept}
              testID="CardForm/Keep"
              onPress={() => setIsKept(!isKept)}
            />
          )}
        </>
      )}
      {!!problem && (
        <Text variant="body" tone="error" accessibilityLiveRegion="polite" testID="CardForm/Problem">
          {problem}
        </Text>
      )}
      <View style={styles.button}>
        {isWaiting ? (
          <ActivityIndicator accessibilityLabel="Se verifica plata" color={colors.primaryColor} />
        ) : (
          <VMButton
            look="filled"
            size="medium"
            accessabilityLabel="CardForm/Submit"
            onPress={() => (storedCard ? onSubmitStored(storedCard) : void submitTyped())}
          >
            {isOnlySaved(settings) ? 'Salveaza cardul' : `Plateste ${due}`}
          </VMButton>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: {marginBottom: SMALL_SIZE},
  card: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, minHeight: 44},
  button: {minHeight: 48, justifyContent: 'center', marginTop: DEFAULT_SIZE},
});
