import {type ComponentType, useLayoutEffect} from 'react';
import {createRoot} from 'react-dom/client';

import {lazyComponent, prefetchCode} from './lazyComponent';

test('code that arrives between rendering and the effect is shown', async () => {
  let arrive: (component: ComponentType) => void = () => undefined;
  const Sheet = lazyComponent(() => new Promise(resolve => (arrive = resolve)));
  void prefetchCode();

  function Page() {
    // The promise is settled after the commit and before the effects, which run in a task of their own.
    useLayoutEffect(() => arrive(() => 'Produsul a fost adaugat'), []);
    return <Sheet />;
  }
  const page = document.createElement('div');
  // `act` would run the effects within the commit.
  Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false});
  await new Promise(resolve => setTimeout(resolve, 50));
  createRoot(page).render(<Page />);
  await new Promise(resolve => setTimeout(resolve, 200));

  expect(page.textContent).toBe('Produsul a fost adaugat');
});
