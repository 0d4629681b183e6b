const VIDEO_ENDINGS = /\.(mp4|mov|m4v|avi|wmv|flv|webm|mkv)/i;

/** Whether an address contains a video's file extension, possibly followed by a query. */
export const isVideoUrl = (address: string | null | undefined): boolean => VIDEO_ENDINGS.test(address ?? '');
