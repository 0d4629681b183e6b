import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';

/**
 * The room around a card within its cell of the list. All cells are equally wide, so the outer margins and
 * the gaps between the columns are shared out among them.
 */
export function cellRoom(index: number, columns: number) {
  const column = index % columns;
  const sides = (2 * DEFAULT_SIZE + (columns - 1) * SMALL_SIZE) / columns;
  const paddingLeft = DEFAULT_SIZE - (column * (2 * DEFAULT_SIZE - SMALL_SIZE)) / columns;
  return {
    paddingTop: index < columns ? MEDIUM_SIZE : SMALL_SIZE,
    paddingLeft,
    paddingRight: sides - paddingLeft,
  };
}
