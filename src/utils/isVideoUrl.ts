const VIDEO_ENDINGS = /\.(mp4|mov|m4v|avi|wmv|flv|webm|mkv)/i;

/** Tells a gallery's videos from its pictures. The ending may stand anywhere: addresses carry queries. */
export const isVideoUrl = (address: string | null | undefined): boolean => VIDEO_ENDINGS.test(address ?? '');
