import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {t} from '@/i18n';
import type {Seller} from '@/models/catalogue';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** The seller's name, description and company data. */
export function VendorInfo({seller}: {seller: Seller}) {
  const rows = [
    [t('vendor:name'), seller.name],
    [t('vendor:address'), seller.address],
    [t('vendor:CUI'), seller.company_cui],
    [t('vendor:nrRegister'), seller.company_fiscal_number],
    [t('vendor:phone'), seller.phone],
    [t('vendor:email'), seller.email],
  ];
  return (
    <CardFrame style={styles.card}>
      <Text variant="headline" accessibilityRole="header">
        {seller.name}
      </Text>
      <HtmlContent html={seller.description} />
      <View style={styles.rows}>
        {rows.map(([label, value]) => (
          <View key={label} accessible style={styles.row}>
            <Text variant="body" style={styles.label}>
              {label}
            </Text>
            <Text variant="label" selectable style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {gap: DEFAULT_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  rows: {gap: SMALL_SIZE},
  row: {flexDirection: 'row', gap: SMALL_SIZE},
  label: {width: '40%', flexShrink: 0},
  value: {flex: 1, minWidth: 0},
});
