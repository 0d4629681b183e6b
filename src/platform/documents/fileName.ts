const MAX_LENGTH = 100;

/** Names come from the backend, so what would lead to another folder, or breaks a file's address, becomes a dash. */
export const pdfFileName = (name: string): string =>
  `${name.replace(/[^\p{L}\p{N}_-]+/gu, '-').slice(0, MAX_LENGTH) || 'document'}.pdf`;
