import {StyleSheet, View} from 'react-native';

import {t} from '@/i18n';
import type {Num} from '@/models/common';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {formatPriceText} from '@/utils/prices';

const AMBER = '#FFB900';

/** Tells that the transport to an address costs more. */
export const ExtraTaxesForDelivery = ({taxes}: {taxes: Num}) => (
  <View testID="Address/ExtraTaxes" style={styles.notice}>
    <Text variant="body" style={styles.text}>
      {t('basket:checkout:delivery:extraTaxes')}{' '}
      <Text variant="label" style={styles.text}>
        {formatPriceText(taxes)}
      </Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  notice: {paddingHorizontal: DEFAULT_SIZE, paddingVertical: 12, backgroundColor: AMBER, ...leafCorners},
  text: {color: '#000'},
});
