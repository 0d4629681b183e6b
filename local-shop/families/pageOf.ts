/** One page of a list; pages count from 1, and an empty list has one page. */
export function pageOf<T>(list: T[], page: number, size: number) {
  return {
    items: list.slice((page - 1) * size, page * size),
    current_page: page,
    total_pages: Math.max(1, Math.ceil(list.length / size)),
  };
}
