import {type RefObject, useMemo} from 'react';

import type {SheetHandle} from './Sheet';

type Handle = RefObject<SheetHandle | null> | null | undefined;
type PopupActions = readonly [present: () => void, dismiss: () => void, close: () => void];

const actionsOf = (handle: Handle): PopupActions => [
  () => handle?.current?.present?.(),
  () => handle?.current?.dismiss?.(),
  () => handle?.current?.close?.(),
];

/** Opens and closes the sheet of the given ref. Does nothing while the sheet isn't mounted. */
export const usePopupActions = (handle: Handle) => useMemo(() => actionsOf(handle), [handle]);
