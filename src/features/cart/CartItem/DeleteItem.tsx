import {useState} from 'react';

import {Icons} from '@/brands/Icons';
import {t} from '@/i18n';
import type {Id} from '@/models/common';

import {DeleteQuestion} from './DeleteQuestion';
import {LineAction} from './LineAction';
import {deleteProduct} from '../changes/deleteProduct';

interface DeleteItemProps {
  product: Parameters<typeof deleteProduct>[0];
  /** Set to delete a whole promo pack. */
  bundleId?: Id;
  fromSaveForLater?: boolean;
}

/** Removes a line, a promo pack or a saved item once the shopper has confirmed it. */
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
      <DeleteQuestion isOpen={isAsking} onCancel={close} onConfirm={remove} />
    </>
  );
}
