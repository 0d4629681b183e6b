import {ContentPage} from '@/features/content/ContentPage';
import {useRouteParams} from '@/navigation/routeParams';

/** A content page of the shop. */
export function MyAccountStaticInfo() {
  const {title = '', path} = useRouteParams<'MyAccountStaticInfo'>() ?? {};
  return <ContentPage title={title} pagePath={path} />;
}
