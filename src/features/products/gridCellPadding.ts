import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';

/** Padding of a card in a grid of FlashList, whose cells all have the same width, margins and gaps included. */
export function gridCellPadding(index: number, columns: number) {
  const column = index % columns;
  const sides = (2 * DEFAULT_SIZE + (columns - 1) * SMALL_SIZE) / columns;
  const paddingLeft = DEFAULT_SIZE - (column * (2 * DEFAULT_SIZE - SMALL_SIZE)) / columns;
  return {
    paddingTop: index < columns ? MEDIUM_SIZE : SMALL_SIZE,
    paddingLeft,
    paddingRight: sides - paddingLeft,
  };
}
