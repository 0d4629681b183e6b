/*
 * Shares one message and the functions to show and remove it with the components below the
 * provider. A component calls `addMessage`, the provider keeps the message in its state, and
 * whoever displays it reads it through `useGeneralMessage`.
 */
import {createContext, use, useState, type PropsWithChildren} from 'react';

export type GeneralMessageType = 'error' | 'success' | 'info' | 'confirm';

export type GeneralMessage = {
  message?: string;
  /** None counts as "error". */
  type?: GeneralMessageType;
  customButtonName?: string;
  customAction?: () => void;
  /** Runs when the message is closed without its extra button. */
  customCancelAction?: () => void;
};

type GeneralMessageContextValue = {
  message: GeneralMessage | undefined;
  addMessage: (
    message?: string,
    type?: GeneralMessageType,
    customButtonName?: string,
    customAction?: () => void,
    customCancelAction?: () => void,
  ) => void;
  removeMessage: () => void;
};

const GeneralMessageContext = createContext<GeneralMessageContextValue>({
  message: undefined,
  // Outside a provider the calls do nothing, and no error points to the missing provider.
  addMessage: () => undefined,
  removeMessage: () => undefined,
});

/** Holds the one message that the app shows at a time. */
export function GeneralMessageProvider({children}: PropsWithChildren) {
  const [message, setMessage] = useState<GeneralMessage>();
  // Created once by the state initialiser, so both functions stay the same over all renders and
  // can be used as effect dependencies.
  const [operations] = useState<Omit<GeneralMessageContextValue, 'message'>>(() => ({
    // A new message replaces the current one at once; there is no queue, and the cancel action of
    // the replaced message is not run here.
    addMessage: (text, type, customButtonName, customAction, customCancelAction) =>
      setMessage({message: text, type, customButtonName, customAction, customCancelAction}),
    removeMessage: () => setMessage(undefined),
  }));
  return <GeneralMessageContext value={{message, ...operations}}>{children}</GeneralMessageContext>;
}

export const useGeneralMessage = () => use(GeneralMessageContext);
