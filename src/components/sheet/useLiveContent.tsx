import {type ReactNode, useLayoutEffect, useState, useSyncExternalStore} from 'react';

function createContent(initial: ReactNode) {
  let current = initial;
  const listeners = new Set<() => void>();
  return {
    read: () => current,
    replace(next: ReactNode) {
      current = next;
      listeners.forEach(listener => listener());
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

type Content = ReturnType<typeof createContent>;

const LiveContent = ({content}: {content: Content}) => useSyncExternalStore(content.subscribe, content.read);

/**
 * The bottom-sheet library draws a sheet's content a moment after its owner. A text field whose text the owner
 * holds would lose the letters typed in between, and its cursor; through here both are drawn in one step.
 * What is returned stays the same element for good.
 */
export function useLiveContent(children: ReactNode): ReactNode {
  const [{content, element}] = useState(() => {
    const created = createContent(children);
    return {content: created, element: <LiveContent content={created} />};
  });
  useLayoutEffect(() => content.replace(children), [content, children]);
  return element;
}
