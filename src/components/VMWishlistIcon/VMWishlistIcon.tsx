import {IconCircle} from '@/components/IconCircle/IconCircle';
import {VMIconFont, type VMIconFontProps} from '@/components/VMIconFont/VMIconFont';

interface VMWishlistIconProps extends Partial<VMIconFontProps> {
  isFavorite: boolean;
  large?: boolean;
}

/** The heart in a circle. Other props go to the icon. */
export function VMWishlistIcon({isFavorite, large = false, ...glyph}: VMWishlistIconProps) {
  return (
    <IconCircle isActive={isFavorite} large={large}>
      {color => <VMIconFont name="heart-empty" size={large ? 20 : 16} color={color} {...glyph} />}
    </IconCircle>
  );
}
