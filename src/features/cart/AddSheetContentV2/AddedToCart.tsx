import {type ComponentProps, type ComponentType, useEffect, useState} from 'react';

import {navigationRef} from '@/navigation/navigate';
import {cartScreen} from '@/navigation/tabScreens';

import type {AddSheetContentV2} from './AddSheetContentV2';
import {type Addition, subscribeToAdditions} from './showAddedToCart';

const CART_SCREENS = [true, false].map(cartScreen);

type AddSheet = ComponentType<ComponentProps<typeof AddSheetContentV2>>;

const frontRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);
const isCartInFront = () => CART_SCREENS.some(name => name === frontRoute()?.name);

/** The place of the sheet that `showAddedToCart` opens. Mounted once, above all screens. */
export function AddedToCart() {
  const [latest, setLatest] = useState<{addition: Addition; number: number}>();
  const [isOpen, setIsOpen] = useState(false);
  const [Sheet, setSheet] = useState<AddSheet>();

  useEffect(
    () =>
      subscribeToAdditions(async addition => {
        try {
          // Most visits begin without a purchase: the code of the sheet comes with the first one.
          const {AddSheetContentV2: Loaded} = await import('./AddSheetContentV2');
          setSheet(() => Loaded);
        } catch {
          // The connection was lost. The number on the cart's tab tells as well.
          return;
        }
        // Somebody who looks at the cart by now sees the product there.
        if (!isCartInFront()) {
          setLatest(before => ({addition, number: (before?.number ?? 0) + 1}));
          setIsOpen(true);
        }
      }),
    [],
  );

  // The sheet belongs to the screen above which it has opened.
  useEffect(() => {
    const screen = frontRoute()?.key;
    return isOpen
      ? navigationRef.addListener('state', () => frontRoute()?.key !== screen && setIsOpen(false))
      : undefined;
  }, [isOpen]);

  const leave = () => setIsOpen(false);
  const goOn = () => {
    // The end of a sheet is reported whatever has closed it.
    if (isOpen) {
      leave();
      latest?.addition.onContinue?.();
    }
  };

  return Sheet && latest ? (
    <Sheet key={latest.number} addition={latest.addition} isOpen={isOpen} onContinue={goOn} onLeave={leave} />
  ) : null;
}
