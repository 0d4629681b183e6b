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

type Operations = Omit<GeneralMessageContextValue, 'message'>;

const withoutProvider: Operations = {addMessage: () => undefined, removeMessage: () => undefined};
const GeneralMessageContext = createContext<GeneralMessageContextValue>({
  message: undefined,
  ...withoutProvider,
});
const OperationsContext = createContext(withoutProvider);

/** Holds the one message that the app shows at a time. */
export function GeneralMessageProvider({children}: PropsWithChildren) {
  const [message, setMessage] = useState<GeneralMessage>();
  const [operations] = useState<Operations>(() => ({
    addMessage: (text, type, customButtonName, customAction, customCancelAction) =>
      setMessage({message: text, type, customButtonName, customAction, customCancelAction}),
    removeMessage: () => setMessage(undefined),
  }));
  return (
    <OperationsContext value={operations}>
      <GeneralMessageContext value={{message, ...operations}}>{children}</GeneralMessageContext>
    </OperationsContext>
  );
}

export const useGeneralMessage = () => use(GeneralMessageContext);

/** For what is drawn many times over: it raises messages and isn't drawn anew with each of them. */
export const useAddMessage = () => use(OperationsContext).addMessage;
