import {StyleSheet, View} from 'react-native';

import {t} from '@/i18n';
import {useTheme} from '@/theme/useTheme';

import {AddressCardButton} from '../AddressCardButton';

interface OptionButtonsProps {
  /** Absent while there is no saved address to choose. */
  onOpenSaved?: () => void;
  onAdd: () => void;
}

/** The ways to another address. */
export function OptionButtons({onOpenSaved, onAdd}: OptionButtonsProps) {
  const {roles} = useTheme();
  return (
    <View style={styles.row}>
      {onOpenSaved && (
        <>
          <AddressCardButton icon="refresh" testID="AddressPreview/Saved" onPress={onOpenSaved}>
            {t('basket:checkout:ctaChooseAnotherAddress')}
          </AddressCardButton>
          <View style={[styles.line, {backgroundColor: roles.divider}]} />
        </>
      )}
      <AddressCardButton icon="plus" testID="AddressPreview/New" onPress={onAdd}>
        {t('basket:checkout:ctaAddNewAddress')}
      </AddressCardButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  line: {width: 1},
});
