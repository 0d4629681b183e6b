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
 * The bottom-sheet library renders new children later than their owner. A controlled text input would lose characters
 * and its cursor position. This returns a constant element, which subscribes to the children and renders them in the
 * same commit as the owner.
 */
export function useLiveContent(children: ReactNode): ReactNode {
  const [{content, element}] = useState(() => {
    const created = createContent(children);
    return {content: created, element: <LiveContent content={created} />};
  });
  useLayoutEffect(() => content.replace(children), [content, children]);
  return element;
}
