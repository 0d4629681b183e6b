import {IconCircle} from '@/components/IconCircle/IconCircle';
import {VMIconFont, type VMIconFontProps} from '@/components/VMIconFont/VMIconFont';

interface VMWishlistIconProps extends Partial<VMIconFontProps> {
  isFavorite: boolean;
  large?: boolean;
}

/** The heart in its circle. Further inputs go to the glyph. */
export function VMWishlistIcon({isFavorite, large = false, ...glyph}: VMWishlistIconProps) {
  return (
    <IconCircle isOn={isFavorite} large={large}>
      {color => <VMIconFont name="heart-empty" size={large ? 20 : 16} color={color} {...glyph} />}
    </IconCircle>
  );
}
