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
  // Until the sheet has closed, it takes over the next addition: one that is unmounted while it opens would stay visible.
  const [latest, setLatest] = useState<Addition>();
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
          setLatest(addition);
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
    if (isOpen) {
      leave();
      latest?.onContinue?.();
    }
  };
  const handleClosed = () => {
    // A swipe closes the sheet without a press.
    goOn();
    setLatest(undefined);
  };

  return Sheet && latest ? (
    <Sheet addition={latest} isOpen={isOpen} onContinue={goOn} onLeave={leave} onClosed={handleClosed} />
  ) : null;
}
