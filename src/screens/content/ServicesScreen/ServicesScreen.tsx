import {ContentPage} from '@/features/content/ContentPage';
import {pathOf} from '@/gateway/pathOf';
import {findText} from '@/i18n';
import {useRouteParams} from '@/navigation/routeParams';

/** What an extra service is about. The address begins with the name of its page. */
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
