import {RefreshControl} from '@/platform/refreshControl';
import type {RefreshControlProps} from '@/platform/refreshControl/types';
import {useTheme} from '@/theme/useTheme';

/** For the `refreshControl` prop of lists and scroll views: reloads them when they are pulled down. */
export function PullToRefresh(props: Omit<RefreshControlProps, 'tintColor' | 'colors'>) {
  const {colors} = useTheme();
  return <RefreshControl {...props} tintColor={colors.primaryColor} colors={[colors.primaryColor]} />;
}
