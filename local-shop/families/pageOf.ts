import type {FastifyRequest} from 'fastify';

import {queryCount} from '../core/requests';

/** The page of a list that `page_no` asks for; pages count from 1, and an empty list has one page. */
export function pageOf<T>(request: FastifyRequest, list: T[], ownSize: number) {
  const page = queryCount(request, 'page_no', 1, 1);
  const size = request.server.world.controls.pageSize ?? ownSize;
  return {
    items: list.slice((page - 1) * size, page * size),
    current_page: page,
    total_pages: Math.max(1, Math.ceil(list.length / size)),
  };
}
