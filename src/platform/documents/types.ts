/** "empty": there is no document yet. "unreadable": it came, but it couldn't be written or nothing here shows it. */
export type PdfOutcome = 'opened' | 'empty' | 'unreadable';

/**
 * Loads a PDF in Base64 and shows it. To be called within the press, because browsers open a tab at no other moment:
 * it shows at once, and closes again when there is nothing to show. Throws what `load` throws.
 *
 * The name tells documents apart: of two that are called the same, the later one replaces the earlier.
 */
export type OpenPdf = (name: string, load: () => Promise<string | null | undefined>) => Promise<PdfOutcome>;
