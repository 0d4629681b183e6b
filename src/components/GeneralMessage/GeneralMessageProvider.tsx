import {createContext, use, useLayoutEffect, useState, type PropsWithChildren} from 'react';

export type GeneralMessageType = 'error' | 'success' | 'info' | 'confirm';

export type GeneralMessage = {
  message?: string;
  /** "error" by default. */
  type?: GeneralMessageType;
  customButtonName?: string;
  customAction?: () => void;
  /** Runs when the message is closed with its close or cancel button. */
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
  /** With a text: only if that is the current message. */
  removeMessage: (text?: string) => void;
};

type Operations = Omit<GeneralMessageContextValue, 'message'>;

const withoutProvider: Operations = {addMessage: () => undefined, removeMessage: () => undefined};
const GeneralMessageContext = createContext<GeneralMessageContextValue>({
  message: undefined,
  ...withoutProvider,
});
const OperationsContext = createContext(withoutProvider);

let provided = withoutProvider;

/** For code outside of components, such as requests that finish after their screen was closed. */
export const addMessage: Operations['addMessage'] = (...message) => provided.addMessage(...message);

export const removeMessage: Operations['removeMessage'] = text => provided.removeMessage(text);

/** Holds the message of the app's message sheet, one at a time. */
export function GeneralMessageProvider({children}: PropsWithChildren) {
  const [message, setMessage] = useState<GeneralMessage>();
  const [operations] = useState<Operations>(() => ({
    addMessage: (text, type, customButtonName, customAction, customCancelAction) =>
      setMessage({message: text, type, customButtonName, customAction, customCancelAction}),
    removeMessage: text => setMessage(current => (text && current?.message !== text ? current : undefined)),
  }));
  // A layout effect, because it must run before the effects of the children.
  useLayoutEffect(() => {
    provided = operations;
  }, [operations]);
  return (
    <OperationsContext value={operations}>
      <GeneralMessageContext value={{message, ...operations}}>{children}</GeneralMessageContext>
    </OperationsContext>
  );
}

export const useGeneralMessage = () => use(GeneralMessageContext);

/** Only shows messages, so the component doesn't render again with each message. */
export const useAddMessage = () => use(OperationsContext).addMessage;
