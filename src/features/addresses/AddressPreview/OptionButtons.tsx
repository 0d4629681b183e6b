import {StyleSheet, View} from 'react-native';

import {t} from '@/i18n';
import {useTheme} from '@/theme/useTheme';

import {AddressCardButton} from '../AddressCardButton';

interface OptionButtonsProps {
  /** Undefined when there are no saved addresses. */
  onOpenSaved?: () => void;
  onAdd: () => void;
}

/** Buttons to pick a saved address or add a new one. */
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
