import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {Icons} from '@/brands/Icons';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {deleteProduct} from '../deleteProduct';
import {LineAction} from './LineAction';

interface DeleteItemProps {
  product: Parameters<typeof deleteProduct>[0];
  /** Given for a whole promo pack. */
  bundleId?: Id;
  fromSaveForLater?: boolean;
}

/** Removes a line, a promo pack or a saved item, after a question. */
export function DeleteItem({product, bundleId, fromSaveForLater}: DeleteItemProps) {
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  const remove = () => {
    close();
    void deleteProduct(product, bundleId, fromSaveForLater);
  };

  return (
    <>
      <LineAction icon={Icons.DeleteCartIcon} testID="Cart/Delete" onPress={() => setIsAsking(true)}>
        {t('misc:delete')}
      </LineAction>
      <BottomModal visible={isAsking} onClose={close}>
        <Text variant="heading" accessibilityRole="header" style={styles.question}>
          {t('basket:delete')}
        </Text>
        <VMBottomActionArea
          isFlat
          secondaryButton={t('basket:misc:cancel')}
          onPressSecondaryButton={close}
          primaryButton={t('misc:delete')}
          primaryButtonAccessibilityLabel="Cart/ConfirmDelete"
          onPressPrimaryButton={remove}
        />
      </BottomModal>
    </>
  );
}

const styles = StyleSheet.create({
  question: {paddingVertical: MEDIUM_SIZE, paddingHorizontal: DEFAULT_SIZE, textAlign: 'center'},
});
