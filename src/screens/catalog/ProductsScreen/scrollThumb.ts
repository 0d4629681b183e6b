/** As wide a part of the track as the visible part of the row. */
export function thumbWidth(visibleWidth: number, contentWidth: number) {
  'worklet';
  return contentWidth > visibleWidth ? (visibleWidth * visibleWidth) / contentWidth : visibleWidth;
}

export function thumbOffset(scrollOffset: number, visibleWidth: number, contentWidth: number) {
  'worklet';
  const room = Math.max(1, visibleWidth - thumbWidth(visibleWidth, contentWidth));
  return Math.min(room, Math.max(0, (scrollOffset * visibleWidth) / contentWidth));
}
