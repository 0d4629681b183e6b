/** "All stars" is asked for by leaving the rating out. */
export function withoutEmptyRating<Params extends {rating?: number | string}>(
  params: Params,
): Partial<Params> {
  if (params.rating) {
    return params;
  }
  const {rating, ...others} = params;
  return others as Partial<Params>;
}
