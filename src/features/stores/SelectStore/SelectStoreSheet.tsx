import {useWindowDimensions} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';

import {SelectStore, type SelectStoreProps} from './SelectStore';

type SelectStoreSheetProps = Pick<SelectStoreProps, 'stores' | 'userLocation' | 'selectedStore'> & {
  isOpen: boolean;
  onClose: () => void;
  onSelect: (store: NonNullable<SelectStoreProps['selectedStore']>) => void;
};

/** The store picker in a sheet, which closes with the choice. */
export function SelectStoreSheet({isOpen, onClose, onSelect, ...picker}: SelectStoreSheetProps) {
  const {height} = useWindowDimensions();
  return (
    <BottomModal visible={isOpen} snapPoints={[height - 150]} onClose={onClose}>
      <SelectStore
        {...picker}
        cancel={onClose}
        applySelectedStore={store => {
          // Ignores a second press while the sheet closes.
          if (store && isOpen) {
            onClose();
            onSelect(store);
          }
        }}
      />
    </BottomModal>
  );
}
