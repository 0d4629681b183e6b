/*
 * Lets the shopper pick a gift card amount from preset buttons or type another one. The chosen
 * preset is owned by the parent and comes back through the props after a press, whereas the typed
 * amount goes into the form control.
 */
import type {Control} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {FormTextField} from '@/components/form/FormTextField';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {giftCardRules, type GiftCardValues, PRESET_VALUES} from './giftCard';

interface GiftCardValueProps {
  control: Control<GiftCardValues>;
  /** Undefined for an amount of one's own. */
  presetValue?: number;
  /**
   * Called with undefined when the button for another amount is pressed.
   */
  onChoose: (value: number | undefined) => void;
}

export function GiftCardValue({control, presetValue, onChoose}: GiftCardValueProps) {
  const {roles} = useTheme();

  // Draws one button for a preset or, with undefined, for another amount. A single comparison with
  // the parent's value decides the look, so exactly one button is filled when that value is
  // undefined or a listed preset: with 300 chosen, only "300 lei" is filled and the amount field
  // is absent. The label doubles as the React key, so labels must differ.
  const choice = (value: number | undefined, label: string) => {
    const isChosen = value === presetValue;
    return (
      <VMButton
        key={label}
        size="medium"
        isPressed={isChosen}
        look={isChosen ? 'filled' : 'outlined'}
        accessabilityLabel={`GiftCard/Value/${value ?? 'other'}`}
        buttonTextStyle={{color: isChosen ? roles.textOnButton : roles.text}}
        onPress={() => onChoose(value)}
      >
        {label}
      </VMButton>
    );
  };

  return (
    <View style={styles.column}>
      <Text variant="title" role="heading">
        {t('giftcard:chooseGiftCardValue')}
      </Text>
      {PRESET_VALUES.map(value => choice(value, `${value} lei`))}
      {choice(undefined, t('giftcard:anotherAmount'))}
      {presetValue === undefined && (
        <FormTextField
          control={control}
          name="amount"
          keyboardType="numeric"
          accessibilityLabel={t('giftcard:anotherAmount')}
          rules={giftCardRules.amount}
          testID="amountField"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({column: {gap: SMALL_SIZE, marginTop: MEDIUM_SIZE}});
