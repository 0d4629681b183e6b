/*
 * Draws the link field and the send button from what useClaim returns, and keeps no state of its
 * own. Edits go to changeLink, which stores the text and checks it, and the result comes back as
 * error.
 */
import {StyleSheet, View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import type {useClaim} from './useClaim';

/** The address of the same product in another shop. */
export function LinkForm({link, error, isBusy, changeLink, send}: ReturnType<typeof useClaim>) {
  const {roles} = useTheme();
  // The button is off while the link is empty, has an error or is being sent. A failed sending
  // fills error too, so the text has to be edited before the next try.
  return (
    <View style={[styles.form, {borderTopColor: roles.innerDivider}]}>
      <VMTextInput
        required
        selectTextOnFocus
        labelText={t('myAccount:twoXDifference:productAddress')}
        placeholderText="https://www.magazin.ro/produs"
        value={link}
        onChange={changeLink}
        hasError={Boolean(error)}
        errorMessage={error}
        clearButtonMode="never"
        testID="Claims/Link"
      />
      <VMButton
        look="filled"
        size="medium"
        disabled={!link || Boolean(error) || isBusy}
        accessabilityLabel="Claims/Send"
        onPress={send}
      >
        {t('myAccount:twoXDifference:sendRequest')}
      </VMButton>
    </View>
  );
}

const styles = StyleSheet.create({form: {paddingTop: DEFAULT_SIZE, borderTopWidth: 1}});
