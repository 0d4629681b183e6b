import {ContentPage} from '@/features/content/ContentPage';
import {pathOf} from '@/gateway/pathOf';
import {findText} from '@/i18n';
import {useRouteParams} from '@/navigation/routeParams';

/** Information about an extra service. The link starts with the name of the page. */
export function ServicesScreen() {
  const {url = '', serviceType} = useRouteParams<'ServicesScreen'>() ?? {};
  const pageName = url.split('/')[0];
  return (
    <ContentPage
      title={serviceType ? findText(`servicesName:${serviceType}`) : ''}
      pagePath={pageName && pathOf`${pageName}/`}
    />
  );
}
