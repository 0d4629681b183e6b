import {useState} from 'react';

import {cartMessagesOf, type ShownCartMessage} from './cartMessagesOf';

type Holder = Parameters<typeof cartMessagesOf>[0];

/**
 * The messages of a cart or a service. A closed one comes back when the shop says it again: with the next `answer`, even
 * if the holder is still the same.
 */
export function useClosableMessages(holder: Holder, answer: unknown = holder) {
  const [shown, setShown] = useState(() => ({answer, messages: cartMessagesOf(holder)}));
  if (shown.answer !== answer) {
    setShown({answer, messages: cartMessagesOf(holder)});
  }
  return {
    messages: shown.messages,
    close: (closed: ShownCartMessage) =>
      setShown(({messages}) => ({answer, messages: messages.filter(message => message !== closed)})),
  };
}
