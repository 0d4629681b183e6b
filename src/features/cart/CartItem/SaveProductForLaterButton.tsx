import {Icons} from '@/brands/Icons';
import {t} from '@/i18n';
import type {CartLine} from '@/models/cart';

import {LineAction} from './LineAction';
import {saveProductForToLater} from '../changes/savedItems';

export const SaveProductForLaterButton = ({product: {seller_id, id, sku}}: {product: CartLine}) => (
  <LineAction
    icon={Icons.Clock}
    testID="Cart/SaveForLater"
    onPress={() => void saveProductForToLater(seller_id, id, sku)}
  >
    {t('basket:checkout:saveForToLate')}
  </LineAction>
);
