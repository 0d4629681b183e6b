/*
 * Hands the content screens to drawFromOddAnswers. The static page and the web view share one
 * address and title, while ServicesScreen gets a short key as its url.
 */
import {ScreenRoutes} from '@/navigation/routes';
import {contentScreens} from '@/screens/content/contentScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

const page = {params: {url: 'https://www.velmar.example/despre-noi/', title: 'Despre noi'}};

drawFromOddAnswers(contentScreens, {
  [ScreenRoutes.StaticPageScreen]: page,
  [ScreenRoutes.WebViewScreen]: page,
  [ScreenRoutes.ServicesScreen]: {params: {url: 'garantie'}},
});
