import {type RefObject, useMemo} from 'react';

import type {SheetHandle} from '@/components/sheet/Sheet';

type Handle = RefObject<SheetHandle | null> | null | undefined;
type PopupActions = readonly [present: () => void, dismiss: () => void, close: () => void];

const actionsOf = (handle: Handle): PopupActions => [
  () => handle?.current?.present?.(),
  () => handle?.current?.dismiss?.(),
  () => handle?.current?.close?.(),
];

/** The operations of a sheet, for the content that stands in it. Without a mounted sheet they do nothing. */
export const usePopupActions = (handle: Handle) => useMemo(() => actionsOf(handle), [handle]);
