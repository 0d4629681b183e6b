import {Fragment, type ReactNode, useState, useSyncExternalStore} from 'react';

import {lazyComponent} from '@/components/Screen/lazyComponent';

export const SheetFrame = lazyComponent(async () => (await import('./SheetFrame')).SheetFrame);
const SheetProvider = lazyComponent(
  async () => (await import('@gorhom/bottom-sheet')).BottomSheetModalProvider,
);

let sheets: readonly {key: number; sheet: ReactNode}[] = [];
let lastKey = 0;
const listeners = new Set<() => void>();

function replaceSheets(next: typeof sheets) {
  sheets = next;
  listeners.forEach(listener => listener());
}

/** Renders a sheet in the layer until the returned function is called. */
export function showInSheetLayer(sheet: ReactNode): () => void {
  lastKey += 1;
  const key = lastKey;
  replaceSheets([...sheets, {key, sheet}]);
  return () => replaceSheets(sheets.filter(shown => shown.key !== key));
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Renders all opened sheets. Mounted once, above all screens. */
export function SheetLayer() {
  const shown = useSyncExternalStore(subscribe, () => sheets);
  // Never unmounted again, so that a sheet can finish its closing animation after its screen has unmounted.
  const [wasNeeded, setWasNeeded] = useState(false);
  if (shown.length > 0 && !wasNeeded) {
    setWasNeeded(true);
  }
  return wasNeeded ? (
    <SheetProvider>
      {shown.map(({key, sheet}) => (
        <Fragment key={key}>{sheet}</Fragment>
      ))}
    </SheetProvider>
  ) : null;
}
