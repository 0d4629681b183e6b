/*
 * Shows a row for each kind of instalment credit that has offers, and the sheet that belongs to
 * it. Pressing a row stores which sheet is open and tells the page to give up its own Back
 * handling. The sheets stay mounted and only their visibility follows that state. Nothing is
 * rendered if the product can't be funded or no usable offer remains.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {canBeFunded} from '@/features/products/model/offers';
import type {OneyInstalmentOption, LoanSimulationOffers} from '@/models/payments';
import type {CatalogProduct} from '@/models/product';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {LinkRow} from '../LinkRow';
import {FintaraFundingSheet} from './FintaraFundingSheet';
import {OneyFundingSheet} from './OneyFundingSheet';
import {OneyRow} from './OneyRow';

interface FundingSectionProps {
  product: CatalogProduct;
  paymentMethods: LoanSimulationOffers;
  /** Puts one piece into the cart. */
  onAdd: () => void;
  /** Called when a sheet opens, so that Back closes the sheet and not the page. */
  disableBackAction: () => void;
}

/**
 * A plan without a simulation has no amounts to show, so it neither gets a badge nor counts as an
 * offer.
 */
const isCalculated = ({loan_simulation}: OneyInstalmentOption) => loan_simulation !== undefined;

/** The ways to pay the product in instalments, each with a sheet that explains it. */
export function FundingSection({
  product,
  paymentMethods: {fintara: credits = [], oney_facilypay = []},
  onAdd,
  disableBackAction,
}: FundingSectionProps) {
  const {colors} = useTheme();
  // One value for both sheets, so at most one is open; undefined means none.
  const [openSheet, setOpenSheet] = useState<'fintara' | 'oney'>();
  const plans = oney_facilypay.filter(isCalculated);
  // This return must stay below the hooks, which have to run in the same order on each render.
  if (!canBeFunded(product) || credits.length + plans.length === 0) {
    return null;
  }

  // Both rows open their sheets through here, so disableBackAction can't be forgotten for one of
  // them.
  const open = (sheet: 'fintara' | 'oney') => {
    setOpenSheet(sheet);
    disableBackAction();
  };
  // Clears the state only if the sheet that reports closing is still the open one. A late 'oney'
  // while 'fintara' is open changes nothing.
  const closeSheet = (closed: 'fintara' | 'oney') =>
    setOpenSheet(sheet => (sheet === closed ? undefined : sheet));

  return (
    <View style={styles.rows}>
      {credits.length > 0 && (
        <LinkRow
          icon={<Icons.Financing width={24} height={24} fill={colors.primaryColor} />}
          testID="Product/Credit"
          onPress={() => open('fintara')}
        >
          Finantare: <Text variant="label">Fintara</Text>
        </LinkRow>
      )}
      {plans.length > 0 && <OneyRow plans={plans} onPress={() => open('oney')} />}
      <FintaraFundingSheet
        visible={openSheet === 'fintara'}
        product={product}
        installments={credits}
        onAdd={onAdd}
        onClose={() => closeSheet('fintara')}
      />
      <OneyFundingSheet
        visible={openSheet === 'oney'}
        installments={plans}
        onClose={() => closeSheet('oney')}
      />
    </View>
  );
}

const styles = StyleSheet.create({rows: {gap: SMALL_SIZE}});
