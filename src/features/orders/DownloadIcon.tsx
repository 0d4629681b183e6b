import {iconsNames} from '@/brands/iconsNames';
import {VMIcon} from '@/components/VMIcon/VMIcon';

export const DownloadIcon = () => (
  <VMIcon name={iconsNames.download} resizeMode="contain" customStyles={{width: 20, height: 20}} />
);
