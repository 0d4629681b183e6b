/** The thumb covers the same share of the track as the visible part does of the content. */
export function thumbWidth(visibleWidth: number, contentWidth: number) {
  'worklet';
  return contentWidth > visibleWidth ? (visibleWidth * visibleWidth) / contentWidth : visibleWidth;
}

export function thumbOffset(scrollOffset: number, visibleWidth: number, contentWidth: number) {
  'worklet';
  const maxOffset = Math.max(1, visibleWidth - thumbWidth(visibleWidth, contentWidth));
  return Math.min(maxOffset, Math.max(0, (scrollOffset * visibleWidth) / contentWidth));
}
