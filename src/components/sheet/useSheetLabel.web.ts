/*
 * Keeps the `aria-label` of a dialog's element equal to the trimmed text of its first heading, or
 * empty if there is none.
 */
import {type RefObject, useEffect} from 'react';
import type {View} from 'react-native';

/** Names a dialog after the first heading in it, also when that changes. */
export function useSheetLabel(container: RefObject<View | null>) {
  useEffect(() => {
    const sheet = container.current as unknown as HTMLElement | null;
    if (!sheet) {
      return;
    }
    const update = () =>
      sheet.setAttribute(
        'aria-label',
        sheet.querySelector('h1, h2, [role="heading"]')?.textContent.trim() ?? '',
      );
    // The observer reports only later changes, so the first name is set here.
    update();
    // Attributes aren't observed, so writing `aria-label` doesn't trigger another update.
    const observer = new MutationObserver(update);
    observer.observe(sheet, {childList: true, subtree: true, characterData: true});
    return () => observer.disconnect();
  }, [container]);
}
