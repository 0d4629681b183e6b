import {type ReactNode, type Ref, useImperativeHandle, useState} from 'react';

import type {SheetHandle} from '@/components/sheet/Sheet';

interface PlainSheetProps {
  ref?: Ref<SheetHandle>;
  onDismiss?: () => void;
  children?: ReactNode;
}

/**
 * Mocks bottom sheets: renders the content of an open sheet in place, without animations.
 * `jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'))`.
 */
export function Sheet({ref, onDismiss, children}: PlainSheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => {
    const dismiss = () => {
      setIsOpen(false);
      if (isOpen) {
        onDismiss?.();
      }
    };
    return {present: () => setIsOpen(true), dismiss, close: dismiss};
  });
  return isOpen ? children : null;
}
