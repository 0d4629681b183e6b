import {useEffect, useState, type ComponentType} from 'react';

const RETRY_DELAY = 2000; // ms

type Load<Props> = () => Promise<ComponentType<Props>>;

const unread = new Set<Load<any>>();
const readers = new WeakMap<ComponentType<any>, Load<any>>();

const Nothing = () => null;

/**
 * A component whose code is read when it is first drawn, if `prefetchCode` hasn't read it by then. React's own `lazy`
 * would hold it back for some 300 ms after its code has come.
 */
export function lazyComponent<Props extends object>(
  load: Load<Props>,
  Placeholder: ComponentType<Props> = Nothing,
): ComponentType<Props> {
  let component: ComponentType<Props> | undefined;
  const read: Load<Props> = async () => {
    component = await load();
    unread.delete(read);
    return component;
  };
  unread.add(read);

  function LazyComponent(props: Props) {
    const [Loaded, setLoaded] = useState(() => component);

    useEffect(() => {
      let isShown = true;
      const open = async () => {
        try {
          // It may have arrived since this was drawn.
          const loaded = component ?? (await read());
          setLoaded(() => loaded);
        } catch {
          // The connection was lost on the way.
          setTimeout(() => isShown && void open(), RETRY_DELAY);
        }
      };
      void open();
      return () => {
        isShown = false;
      };
    }, []);

    return Loaded ? <Loaded {...props} /> : <Placeholder {...props} />;
  }
  readers.set(LazyComponent, read);
  return LazyComponent;
}

/** Reads the code of a lazy component that will soon be drawn. */
export async function readAhead(component: ComponentType): Promise<void> {
  await readers
    .get(component)?.()
    .catch(() => undefined);
}

/** Safari has no `requestIdleCallback`. */
const untilIdle = () =>
  new Promise<unknown>(resolve => (globalThis.requestIdleCallback ?? setTimeout)(resolve));

/** Reads the code of all lazy components, one after the other, while the shopper looks at the first screen. */
export async function prefetchCode() {
  for (const read of unread) {
    await untilIdle();
    await read().catch(() => undefined);
  }
}
