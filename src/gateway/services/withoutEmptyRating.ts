/** To request reviews with any rating, the parameter must be omitted. */
export function withoutEmptyRating<Params extends {rating?: number | string}>(
  params: Params,
): Partial<Params> {
  if (params.rating) {
    return params;
  }
  const {rating, ...others} = params;
  return others as Partial<Params>;
}
