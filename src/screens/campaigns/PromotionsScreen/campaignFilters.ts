/*
 * Edits the ticks of filter groups without mutating them: `change` copies the group with the
 * matching id and the options it touches, and passes everything else on by reference.
 */
import type {PromotionFilterGroup} from '@/models/promotions';

type Groups = readonly PromotionFilterGroup[];
type Option = PromotionFilterGroup['options'][number];

/**
 * Compared by value, because `change` replaces option objects and an earlier reference would no
 * longer match.
 */
const isSame = (first: Option, second: Option) =>
  first.slug === second.slug && first.attributeSlug === second.attributeSlug;

/**
 * Without an option, `isTicked` is applied to the whole group. A missing `is_selected` counts as
 * not ticked.
 */
const change = (
  groups: Groups,
  group: PromotionFilterGroup,
  option: Option | undefined,
  isTicked: (current: boolean) => boolean,
): Groups =>
  groups.map(other =>
    other.id === group.id
      ? {
          ...other,
          options: other.options.map(candidate =>
            !option || isSame(candidate, option)
              ? {...candidate, is_selected: isTicked(!!candidate.is_selected)}
              : candidate,
          ),
        }
      : other,
  );

/** The groups with a tick set, or removed. */
export const toggleTick = (groups: Groups, group: PromotionFilterGroup, option: Option) =>
  change(groups, group, option, current => !current);

/** The groups without the tick of an option, or without those of a whole group. */
export const untick = (groups: Groups, group: PromotionFilterGroup, option?: Option) =>
  change(groups, group, option, () => false);

/**
 * Each step works on the result of the previous one, so the clearings add up.
 */
export const withoutTicks = (groups: Groups): Groups =>
  groups.reduce<Groups>((cleared, group) => untick(cleared, group), groups);
