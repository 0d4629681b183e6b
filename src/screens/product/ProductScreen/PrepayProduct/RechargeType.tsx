/*
 * Keeps the kind, amount and phone number of a top-up in one form object. Each edit goes through
 * `change`, which stores the new form and tells the parent at once whether it is complete. The
 * kind decides which options the sheet lists and whether a phone number is asked for, while the
 * rules themselves are in `topUpForm`.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {ChoiceSheet} from '@/components/ChoiceSheet/ChoiceSheet';
import {phoneError} from '@/components/form/phoneError';
import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {VMDropdown} from '@/components/VMDropdown/VMDropdown';
import {CheckedTextInput} from '@/components/VMTextInput/CheckedTextInput';
import {RechargeTypeEnum} from '@/constants/enums';
import type {TopUp} from '@/features/cart/addToCart/cartItem';
import {t} from '@/i18n';
import type {CatalogProduct} from '@/models/product';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {RechargeKindRow} from './RechargeKindRow';
import {completeTopUp, emptyForm, formatRechargeOptionName, optionsOfKind, type TopUpForm} from './topUpForm';

/**
 * The labels are read once, when the module loads. They also end up in the rows' test IDs, where
 * stray spaces around the text would matter.
 */
const KINDS = [
  [RechargeTypeEnum.direct, t('product:directRecharge').trim()],
  [RechargeTypeEnum.pincode, t('product:pincodeRecharge')],
] as const;

interface RechargeTypeProps {
  product: CatalogProduct;
  /**
   * Not called on mount, so the parent has to start from "no top-up" by itself.
   */
  onTopUpChange: (topUp: TopUp | undefined) => void;
}

/** The form of a top-up: by phone or as a code, the amount, and the phone number. */
export function RechargeType({product, onTopUpChange}: RechargeTypeProps) {
  const {colors} = useTheme();
  const options = product.offers?.[0]?.zivuzer_options ?? [];
  // The starting kind is worked out only on mount, so the product's options must already be there
  // by then.
  const [form, setForm] = useState(() => emptyForm(options));
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const {kind, option, phone} = form;
  // The sheet reports a position in this list, so its choices must be made from the same list in
  // the same order.
  const offered = optionsOfKind(options, kind);

  // Reports `next` and not `form`, which still holds the old values until the next render. With an
  // option chosen and the phone cut down to "0722", the parent gets undefined and loses the
  // earlier top-up.
  const change = (changes: Partial<TopUpForm>) => {
    const next = {...form, ...changes};
    setForm(next);
    onTopUpChange(completeTopUp(next));
  };

  // Choosing another kind clears the option, since it belongs to the old kind; pressing the
  // current kind again does nothing and so keeps it. The current kind counts as offered even
  // without options, so a product with none shows the direct kind as chosen and not faded, but no
  // amount field.
  return (
    <View>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {t('product:rechargeType')}
      </Text>
      <CardFrame style={styles.card}>
        <View role="radiogroup">
          {KINDS.map(([value, label]) => (
            <RechargeKindRow
              key={value}
              label={label}
              isChosen={value === kind}
              isOffered={value === kind || optionsOfKind(options, value).length > 0}
              onPress={() => value !== kind && change({kind: value, option: undefined})}
            />
          ))}
        </View>
        {offered.length > 0 && (
          <View>
            <Text variant="label" style={styles.label}>
              {t('product:formStrings:rechargeValue.label')}
              <Text style={{color: colors.primaryColor}}>*</Text>
            </Text>
            <VMDropdown
              label={t('product:formStrings:rechargeValue.label')}
              selected={option && formatRechargeOptionName(option)}
              placeholder={t('product:formStrings:rechargeValue.placeholder')}
              containerStyle={styles.field}
              onPress={() => setIsSheetOpen(true)}
            />
          </View>
        )}
        {kind === RechargeTypeEnum.direct && (
          <CheckedTextInput
            value={phone}
            labelText={t('product:formStrings:phoneNumber.label')}
            placeholderText={t('product:formStrings:phoneNumber.placeholder')}
            keyboardType="phone-pad"
            testID="TopUp/Phone"
            error={phoneError(phone)}
            onChange={text => change({phone: text})}
          />
        )}
        {/* Only the start of the description: its tables are on the specifications screen. */}
        <HtmlContent html={product.description?.split('</div>')[0]} />
      </CardFrame>
      <ChoiceSheet
        title={t('product:selectOption')}
        isOpen={isSheetOpen}
        onClose={() => setIsSheetOpen(false)}
        choices={offered.map(formatRechargeOptionName)}
        chosen={option && formatRechargeOptionName(option)}
        onChoose={position => change({option: offered[position]})}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {marginBottom: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
  card: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  label: {marginBottom: 6},
  field: {marginBottom: 0},
});
