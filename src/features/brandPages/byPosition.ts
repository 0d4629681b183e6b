/** In the order that the backend gives by numbers. */
export const byPosition = <Item extends {position: number}>(items: readonly Item[]): Item[] =>
  [...items].sort((first, second) => first.position - second.position);
