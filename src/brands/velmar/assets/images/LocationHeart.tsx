import {Path} from 'react-native-svg';

import {drawing} from '@/brands/drawing';

/** A map pin with a heart cut out of it. */
export const LocationHeart = drawing(
  [24, 24],
  pin => (
    <Path
      fillRule="evenodd"
      d="M12,1.5A8.5,8.5 0 0 1 20.5,10C20.5,16 14.5,20.5 12,22.5C9.5,20.5 3.5,16 3.5,10A8.5,8.5 0 0 1 12,1.5ZM12,14.8C14,13.2 16.5,11.2 16.5,8.9A2.4,2.4 0 0 0 12,7.6A2.4,2.4 0 0 0 7.5,8.9C7.5,11.2 10,13.2 12,14.8Z"
      fill={pin}
    />
  ),
  {ownSize: [16, 16]},
);
