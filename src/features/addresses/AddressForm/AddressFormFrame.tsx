import type {ReactNode} from 'react';
import type {Control} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card/Card';
import {FormScrollView} from '@/components/form/FormScrollView';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface AddressFormFrameProps {
  control: Control<CustomerAddress>;
  /** Replaces the default title. */
  title?: string;
  isNew: boolean;
  /** Stay visible at the bottom while the fields scroll. */
  buttons: ReactNode;
  children: ReactNode;
}

/** The layout of an address form: title, scrolling fields and buttons. */
export const AddressFormFrame = ({control, title, isNew, buttons, children}: AddressFormFrameProps) => (
  <View style={styles.form}>
    <Text variant="title" accessibilityRole="header" style={styles.title}>
      {title ??
        (isNew ? t('myAccount:myAddresses:addAddressTitle') : t('myAccount:myAddresses:editAddressTitle'))}
    </Text>
    <FormScrollView control={control} contentContainerStyle={styles.content}>
      <Card containerStyle={styles.card}>{children}</Card>
    </FormScrollView>
    {buttons}
  </View>
);

const styles = StyleSheet.create({
  form: {flex: 1},
  title: {marginHorizontal: MEDIUM_SIZE, marginBottom: DEFAULT_SIZE},
  content: {padding: MEDIUM_SIZE, paddingTop: 2},
  card: {paddingHorizontal: DEFAULT_SIZE},
});
