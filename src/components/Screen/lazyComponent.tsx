import {useEffect, useState, type ComponentType} from 'react';

const RETRY_DELAY = 2000; // ms

type Load<Props> = () => Promise<ComponentType<Props>>;

const unread = new Set<Load<any>>();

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

  return function LazyComponent(props: Props) {
    const [Loaded, setLoaded] = useState(() => component);

    useEffect(() => {
      let isShown = true;
      const open = async () => {
        try {
          const loaded = await read();
          setLoaded(() => loaded);
        } catch {
          // The connection was lost on the way.
          setTimeout(() => isShown && void open(), RETRY_DELAY);
        }
      };
      if (component) {
        // It may have arrived since this was drawn.
        setLoaded(() => component);
      } else {
        void open();
      }
      return () => {
        isShown = false;
      };
    }, []);

    return Loaded ? <Loaded {...props} /> : <Placeholder {...props} />;
  };
}

/** Safari knows no idle time. */
const untilIdle = () =>
  new Promise<unknown>(resolve => (globalThis.requestIdleCallback ?? setTimeout)(resolve));

/** Reads the code of all lazy components, one after the other, while the shopper looks at the first screen. */
export async function prefetchCode() {
  for (const read of unread) {
    await untilIdle();
    await read().catch(() => undefined);
  }
}
