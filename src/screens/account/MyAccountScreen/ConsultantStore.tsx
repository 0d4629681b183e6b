import {StyleSheet} from 'react-native';

import {Card} from '@/components/Card/Card';
import {ScheduleLines} from '@/features/stores/ScheduleLines';
import {useStores} from '@/features/stores/useStores';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** The store in which a consultant works. Nothing until it is known. */
export function ConsultantStore({storeId}: {storeId: Id}) {
  const {data: stores} = useStores();
  const store = stores?.find(({erp_id}) => String(erp_id) === String(storeId));
  if (!store) {
    return null;
  }
  return (
    <Card containerStyle={styles.card}>
      <Text variant="heading" accessibilityRole="header">
        {store.name}
      </Text>
      <Text variant="body">{store.address}</Text>
      <Text variant="label" style={styles.heading}>
        {t('myAccount:stores:details:schedule')}
      </Text>
      <ScheduleLines schedule={store.schedule ?? []} />
      <Text variant="label" style={styles.heading}>
        Contact
      </Text>
      <Text variant="body">
        {t('myAccount:stores:details:contact:phone')}{' '}
        <Text tone="primary">{store.phone.replaceAll('.', ' ')}</Text>
      </Text>
      <Text variant="body">
        {t('myAccount:stores:details:contact:manager')} {store.first_name} {store.last_name}
      </Text>
      {!!store.credit_emails && <Text variant="body">Email credite: {store.credit_emails}</Text>}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: DEFAULT_SIZE, paddingHorizontal: DEFAULT_SIZE},
  heading: {marginTop: SMALL_SIZE},
});
