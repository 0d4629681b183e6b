import {useState} from 'react';

import {cartMessagesOf, type ShownCartMessage} from './cartMessagesOf';

type Holder = Parameters<typeof cartMessagesOf>[0];

/** The messages of a cart or a service. A closed one comes back when the shop says it again, with the next cart. */
export function useClosableMessages(holder: Holder) {
  const [shown, setShown] = useState(() => ({holder, messages: cartMessagesOf(holder)}));
  if (shown.holder !== holder) {
    setShown({holder, messages: cartMessagesOf(holder)});
  }
  return {
    messages: shown.messages,
    close: (closed: ShownCartMessage) =>
      setShown(({messages}) => ({holder, messages: messages.filter(message => message !== closed)})),
  };
}
