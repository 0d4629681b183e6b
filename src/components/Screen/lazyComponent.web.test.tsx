/*
 * Renders a lazy component into a real DOM root and delivers its code from a layout effect, after
 * the first render but before passive effects, then checks that the loaded text is on the page.
 */
import {type ComponentType, useLayoutEffect} from 'react';
import {AppRegistry} from 'react-native';

import {lazyComponent, prefetchCode} from './lazyComponent';

const turn = (duration: number) => new Promise(resolve => setTimeout(resolve, duration));

test('code that arrives between rendering and the effect is shown', async () => {
  // The promise executor runs at once, so this no-op is replaced by the real resolver before
  // anything renders.
  let arrive: (component: ComponentType) => void = () => undefined;
  const code = new Promise<ComponentType>(resolve => (arrive = resolve));
  const Sheet = lazyComponent(() => code);
  void prefetchCode();

  function Page() {
    // Runs after the commit and before the effects, which have a task of their own.
    useLayoutEffect(() => arrive(() => 'Produsul a fost adaugat'), []);
    return <Sheet />;
  }
  AppRegistry.registerComponent('page', () => Page);
  const rootTag = document.body.appendChild(document.createElement('div'));
  await turn(50);
  AppRegistry.runApplication('page', {rootTag});
  await turn(200);

  expect(rootTag.textContent).toBe('Produsul a fost adaugat');
});
