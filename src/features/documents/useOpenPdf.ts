import {useState} from 'react';

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useLock} from '@/features/requests/useLock';
import {openPdf} from '@/platform/documents';

const UNREADABLE = 'Documentul nu a putut fi deschis. Incearca din nou.';

/** Opens PDFs of the backend. `missing` is said when one can't be loaded or isn't there yet. */
export function useOpenPdf(missing: string) {
  const lock = useLock();
  const [isOpening, setIsOpening] = useState(false);

  /**
   * Call it directly in the press handler: browsers block a tab that opens later. Each document needs a
   * name of its own.
   */
  const open = (name: string, load: () => Promise<string | null | undefined>) =>
    lock(async () => {
      setIsOpening(true);
      const outcome = await openPdf(name, load).catch(() => 'empty');
      setIsOpening(false);
      if (outcome !== 'opened') {
        addMessage(outcome === 'empty' ? missing : UNREADABLE);
      }
    });

  return {open, isOpening};
}
