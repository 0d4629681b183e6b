let isOpen = false;
const listeners = new Set<() => void>();

function setOpen(next: boolean) {
  isOpen = next;
  listeners.forEach(listener => listener());
}

/** Whether the consent service's own sheet covers the app: iPhones show no other modal then. */
export const consentSheet = {
  isOpen: () => isOpen,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

/** Shows the sheet and resolves with what it was closed with. */
export async function whileSheetIsOpen<Answer>(show: () => Promise<Answer>): Promise<Answer> {
  setOpen(true);
  try {
    return await show();
  } finally {
    setOpen(false);
  }
}
