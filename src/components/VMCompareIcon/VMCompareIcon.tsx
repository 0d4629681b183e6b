/*
 * Draws the compare icon at 16, or at 22 when large. IconCircle gets the active state and hands
 * back the colour, so the icon's fill follows the circle.
 */
import {Icons} from '@/brands/Icons';
import {IconCircle} from '@/components/IconCircle/IconCircle';

interface VMCompareIconProps {
  productInCompareList: boolean;
  large?: boolean;
}

/** The compare icon in a circle. */
export function VMCompareIcon({productInCompareList, large = false}: VMCompareIconProps) {
  const size = large ? 22 : 16;
  return (
    <IconCircle isActive={productInCompareList} large={large}>
      {color => <Icons.CompareIcon width={size} height={size} fill={color} />}
    </IconCircle>
  );
}
