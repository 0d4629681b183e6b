/*
 * Lays out one repair as a framed card: the product if one is found, a tinted block of rows, then
 * facts about the repair and the customer. The two blocks treat gaps differently. Rows whose value
 * may be missing carry `isHidden`, while `Fact` draws nothing by itself when its value is empty.
 */
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {CardRows} from '@/components/CardInfo/CardRows';
import {ProductPreview} from '@/components/ProductPreview/ProductPreview';
import {productOf} from '@/features/repairs/productOf';
import {caseNumber} from '@/features/repairs/repairRows';
import {useLabelRow} from '@/features/repairs/useLabelRow';
import type {RepairServiceRequest} from '@/models/orders';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatDate} from '@/utils/formatDate';

export function RepairCard({repair}: {repair: RepairServiceRequest}) {
  const {roles} = useTheme();
  // The hook has to run at each render, outside any condition. Its row has a fixed place in the
  // list, between the status and the AWB status.
  const labelRow = useLabelRow(repair);
  const product = productOf(repair);
  // The address fact needs street, city and county together; if one is missing or empty, the `&&`
  // chain gives an empty value and the whole fact is left out.
  const {order_id, created_at, status_description, awb_status, address, city, county} = repair;
  return (
    <CardFrame>
      {product && (
        <View style={styles.part}>
          <ProductPreview {...product} />
        </View>
      )}
      <CardRows
        details={[
          {label: 'Nr comanda:', info: order_id, isHidden: !order_id},
          {label: 'Nr cerere:', info: caseNumber(repair)},
          {label: 'Data initiere:', info: formatDate(created_at), isHidden: !created_at},
          {label: 'Nr. produse:', info: '1'},
          {label: 'Status:', info: status_description, isHidden: !status_description},
          labelRow,
          {label: 'Status AWB:', info: awb_status, isHidden: !awb_status},
        ]}
        style={[styles.part, {backgroundColor: roles.tinted}]}
      />
      <View style={[styles.part, styles.facts]}>
        <Fact label="Detalii reparatie:" value={repair.service_details} />
        <Fact label="Tipul reparatiei:" value={repair.type_of_repair} />
        <Fact
          label={`Data estimata ${repair.should_pickup === 0 ? 'reparatie' : 'ridicare'} produs`}
          value={repair.pickup_date && formatDate(repair.pickup_date)}
        />
        <Fact label="Email:" value={repair.email} />
        <Fact label="Telefon:" value={repair.phone} />
        <Fact label="Adresa:" value={address && city && county && `${address}, ${city}, ${county}`} />
      </View>
    </CardFrame>
  );
}

/**
 * An empty string counts as no value too, so callers can pass the result of an `&&` chain without
 * a check. The label of the estimated date reads 'reparatie' only when `should_pickup` is exactly
 * 0; 1 or a missing value gives 'ridicare'.
 */
const Fact = ({label, value}: {label: string; value: string | undefined}) =>
  value ? (
    <View>
      <Text variant="body">{label}</Text>
      <Text variant="label">{value}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  part: {paddingVertical: DEFAULT_SIZE, paddingHorizontal: SMALL_SIZE},
  facts: {gap: DEFAULT_SIZE},
});
