import {type ComponentProps, type ComponentType, useEffect, useState} from 'react';

import {navigationRef} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';

import type {AddSheetContentV2} from './AddSheetContentV2';
import {type Addition, subscribeToAdditions} from './showAddedToCart';

/** The cart, and the older one that a remote flag brings back. */
const CART_SCREENS: readonly (string | undefined)[] = [ScreenRoutes.CartScreen, ScreenRoutes.Basket];

type AddSheet = ComponentType<ComponentProps<typeof AddSheetContentV2>>;

const frontRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);
const isCartInFront = () => CART_SCREENS.includes(frontRoute()?.name);

/** Renders the sheet that `showAddedToCart` opens. Mounted once, above all screens. */
export function AddedToCart() {
  const [latest, setLatest] = useState<{addition: Addition; number: number}>();
  const [isOpen, setIsOpen] = useState(false);
  const [Sheet, setSheet] = useState<AddSheet>();

  useEffect(
    () =>
      subscribeToAdditions(async addition => {
        try {
          // The sheet's code is loaded with the first addition, to keep it out of the first file.
          const {AddSheetContentV2: Loaded} = await import('./AddSheetContentV2');
          setSheet(() => Loaded);
        } catch {
          // The chunk couldn't be loaded. The badge of the cart tab still shows the addition.
          return;
        }
        // Not over the cart screen, which shows the product itself.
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
    // The sheet calls this also after `leave` has closed it.
    if (isOpen) {
      leave();
      latest?.addition.onContinue?.();
    }
  };

  return Sheet && latest ? (
    <Sheet key={latest.number} addition={latest.addition} isOpen={isOpen} onContinue={goOn} onLeave={leave} />
  ) : null;
}
