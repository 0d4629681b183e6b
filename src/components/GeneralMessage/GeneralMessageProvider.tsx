import {createContext, use, useLayoutEffect, useState, type PropsWithChildren} from 'react';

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

let provided = withoutProvider;

/** For code outside components: operations that go on after their screen has closed. */
export const addMessage: Operations['addMessage'] = (...message) => provided.addMessage(...message);

/** Holds the one message that the app shows at a time. */
export function GeneralMessageProvider({children}: PropsWithChildren) {
  const [message, setMessage] = useState<GeneralMessage>();
  const [operations] = useState<Operations>(() => ({
    addMessage: (text, type, customButtonName, customAction, customCancelAction) =>
      setMessage({message: text, type, customButtonName, customAction, customCancelAction}),
    removeMessage: () => setMessage(undefined),
  }));
  // A layout effect: it runs before the effects of whatever is drawn inside.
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

/** For what is drawn many times over: it raises messages and isn't drawn anew with each of them. */
export const useAddMessage = () => use(OperationsContext).addMessage;
