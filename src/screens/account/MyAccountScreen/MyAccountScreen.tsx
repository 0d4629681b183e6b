import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {getAuthInfoState} from '@/state/selectors';
import {logOutUserStart} from '@/state/session/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** The account tab: who is signed in, or the ways in. */
export function MyAccountScreen() {
  const {colors, roles} = useTheme();
  const {top} = useSafeAreaInsets();
  const paddingBottom = useTabBarInset() + MEDIUM_SIZE;
  const customer = useSelector(getAuthInfoState)?.customer;

  return (
    <ScrollView
      style={{backgroundColor: colors.bgColor}}
      contentContainerStyle={[styles.content, {paddingTop: top + MEDIUM_SIZE, paddingBottom}]}
    >
      <View style={[styles.card, {backgroundColor: roles.surface}]}>
        {customer ? <CustomerCard name={customer.first_name} email={customer.email} /> : <GuestCard />}
      </View>
    </ScrollView>
  );
}

function GuestCard() {
  const navigation = useAppNavigation();
  return (
    <>
      <Text variant="headline" accessibilityRole="header">
        {t('guestUser:helloMessage')}
      </Text>
      <Text variant="body" style={styles.centred}>
        {t('guestUser:loginInfo')}
      </Text>
      <VMButton
        look="filled"
        size="medium"
        accessabilityLabel="Auth/LoginButton"
        onPress={() => navigation.navigate(ScreenRoutes.Login, undefined)}
      >
        {t('misc:login')}
      </VMButton>
      <VMButton
        look="outlined"
        size="medium"
        accessabilityLabel="Auth/RegisterButton"
        onPress={() => navigation.navigate(ScreenRoutes.Register, undefined)}
      >
        {t('login:create')}
      </VMButton>
    </>
  );
}

const OWN_PAGES = [
  [ScreenRoutes.MyAddresses, 'myAccount:myAddresses:title', 'Account/Addresses'],
  [ScreenRoutes.PayUCards, 'myAccount:payUCards:title', 'Account/SavedCards'],
  [ScreenRoutes.MyReviews, 'myAccount:myReviews:title', 'Account/Reviews'],
] as const;

function CustomerCard({name, email}: {name: string; email: string}) {
  const {colors, roles} = useTheme();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return (
    <>
      <Text variant="headline" accessibilityRole="header" testID="Account/Customer" style={styles.centred}>
        Salut, {name}!
      </Text>
      <Text variant="body" tone="muted" style={styles.centred}>
        {email}
      </Text>
      <View style={styles.pages}>
        {OWN_PAGES.map(([route, label, testId]) => (
          <Touchable
            key={route}
            ignoresDoubleTap
            testID={testId}
            style={[styles.page, {borderColor: roles.divider}]}
            onPress={() => navigation.navigate(route, undefined)}
          >
            <Text variant="label" style={styles.pageName}>
              {t(label)}
            </Text>
            <VMIconFont name="arrow-right" size={18} color={colors.primaryColor} />
          </Touchable>
        ))}
      </View>
      <VMButton
        look="outlined"
        size="medium"
        accessabilityLabel="Auth/LogoutButton"
        onPress={() => dispatch(logOutUserStart())}
      >
        Deconectare
      </VMButton>
    </>
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, paddingHorizontal: DEFAULT_SIZE},
  card: {alignItems: 'center', gap: DEFAULT_SIZE, padding: MEDIUM_SIZE, ...leafCorners},
  centred: {textAlign: 'center'},
  pages: {alignSelf: 'stretch'},
  page: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    borderBottomWidth: 1,
  },
  pageName: {flex: 1},
});
