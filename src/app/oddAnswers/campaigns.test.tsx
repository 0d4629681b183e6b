import {campaignsScreens} from '@/screens/campaigns/campaignsScreens';
import {notificationsScreens} from '@/screens/notifications/notificationsScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers({...campaignsScreens, ...notificationsScreens});
