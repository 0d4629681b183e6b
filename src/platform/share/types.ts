/** "copied": nothing to share with, so the text lies on the clipboard and the user should hear of it. */
type ShareResult = 'shared' | 'dismissed' | 'copied';

export type ShareText = (message: string) => Promise<ShareResult>;
