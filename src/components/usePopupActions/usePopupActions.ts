import {type RefObject, useState} from 'react';

import type {SheetHandle} from '@/components/sheet/Sheet';

type PopupActions = readonly [present: () => void, dismiss: () => void, close: () => void];

const actionsOf = (handle: RefObject<SheetHandle | null> | null | undefined): PopupActions => [
  () => handle?.current?.present?.(),
  () => handle?.current?.dismiss?.(),
  () => handle?.current?.close?.(),
];

/** The operations of a sheet, for the content that stands in it. Without a mounted sheet they do nothing. */
export function usePopupActions(handle: RefObject<SheetHandle | null> | null | undefined): PopupActions {
  const [given, setGiven] = useState({handle, actions: actionsOf(handle)});
  if (given.handle !== handle) {
    const next = {handle, actions: actionsOf(handle)};
    setGiven(next);
    return next.actions;
  }
  return given.actions;
}
