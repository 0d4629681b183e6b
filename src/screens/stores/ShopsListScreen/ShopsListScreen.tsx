/*
 * Shows the account's favourite store with buttons to change or remove it, or the list of stores
 * to choose one from. Which of the two appears depends on accountStore and the local isChanging
 * flag. Choosing and removing go through two separate uses of the same hook, and while either is
 * busy a skeleton takes the place of the content.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {VMButton} from '@/components/VMButton/VMButton';
import {isConsultant} from '@/features/session/staff';
import {useAccountStore} from '@/features/stores/favoriteStore/useAccountStore';
import {useFavoriteChange} from '@/features/stores/favoriteStore/useFavoriteChange';
import {SelectStore} from '@/features/stores/SelectStore/SelectStore';
import {useStores} from '@/features/stores/useStores';
import {useUserLocation} from '@/features/stores/useUserLocation';
import {VMStoreCard} from '@/features/stores/VMStoreCard/VMStoreCard';
import {useAppNavigation} from '@/navigation/routeParams';
import {getAuthInfoState} from '@/state/selectors';
import {leafCorners} from '@/theme/leafCorners';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

const FAILURE = 'Ceva nu a functionat corect. Te rugam sa incerci mai tarziu.';

/** Chooses, changes or removes the favourite store. */
export function ShopsListScreen() {
  const {colors} = useTheme();
  const {bottom} = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const {data: stores, hasFailed, reload} = useStores();
  const userLocation = useUserLocation();
  const customer = useSelector(getAuthInfoState)?.customer;
  const accountStore = useAccountStore(stores);
  const [isChanging, setIsChanging] = useState(false);
  // Consultants are signed in too, but are treated here like shoppers without an account.
  const hasAccount = customer && !isConsultant(customer);

  // Choosing and removing each have their own busy state and their own handling of failure. This
  // one passes the text to the hook; the removal shows it as a message.
  const choice = useFavoriteChange({
    failure: FAILURE,
    // Leaves the changing mode so that a customer with an account sees the store card again.
    // Everybody else is taken back to the previous screen.
    onDone: () => {
      setIsChanging(false);
      // The answer may come after the shopper has moved on. Without the focus check goBack could
      // then close a different screen.
      if (!hasAccount && navigation.isFocused()) {
        navigation.goBack();
      }
    },
  });
  const removal = useFavoriteChange({onFailure: () => addMessage(FAILURE)});

  // The list reports an id, while the change is sent with the whole store, so it is looked up
  // first. An id that is not among the loaded stores is ignored.
  const choose = (storeId: number) => {
    const chosen = stores?.find(({id}) => id === storeId);
    if (chosen) {
      void choice.send(chosen);
    }
  };

  const renderContent = () => {
    // Tested before the missing data, since a failed first load has no stores either and would
    // otherwise show the skeleton for good.
    if (hasFailed) {
      return <LoadFailure onRetry={() => void reload()} />;
    }
    // Replacing the content also takes the buttons away, so a second change can't be started from
    // here while one is under way. Past this point stores is known to be defined.
    if (!stores || choice.isBusy || removal.isBusy) {
      return <SkeletonContent isLoading layout={SKELETON} containerStyle={styles.skeleton} />;
    }
    // Without a favourite the list is shown even if isChanging is false. Removing sends null in
    // place of a store.
    return accountStore && !isChanging ? (
      <ScrollView contentContainerStyle={[styles.card, {paddingBottom: bottom + MEDIUM_SIZE}]}>
        <VMStoreCard store={accountStore}>
          <VMButton
            look="filled"
            size="medium"
            accessabilityLabel="Stores/Change"
            onPress={() => setIsChanging(true)}
          >
            Schimba magazinul
          </VMButton>
          <VMButton
            size="medium"
            accessabilityLabel="Stores/Remove"
            buttonStyle={styles.link}
            buttonTextStyle={[styles.linkText, {color: colors.primaryColor}]}
            onPress={() => void removal.send(null)}
          >
            Sterge magazinul
          </VMButton>
        </VMStoreCard>
      </ScrollView>
    ) : (
      <SelectStore
        withoutSelect
        inPopup={false}
        stores={stores}
        userLocation={userLocation}
        primaryButton="Selecteaza magazinul"
        onPressPrimaryButton={choose}
      />
    );
  };

  return (
    <Screen
      hidesTabBar
      title="Magazin favorit"
      headerProps={{
        showSearchIcon: false,
        withCancelButton: Boolean(accountStore) && isChanging,
        // Cancelling just returns to the card and sends nothing. The button is offered only with a
        // favourite store present, as otherwise there is no card to return to.
        onPressCancel: () => setIsChanging(false),
      }}
    >
      {renderContent()}
    </Screen>
  );
}

/**
 * One low block followed by four taller ones, shaped like a field above a list of cards.
 */
const SKELETON = [50, 160, 160, 160, 160].map(height => ({width: '100%' as const, height, ...leafCorners}));

const styles = StyleSheet.create({
  skeleton: {gap: MEDIUM_SIZE, padding: MEDIUM_SIZE},
  card: {padding: MEDIUM_SIZE},
  link: {backgroundColor: 'transparent', borderWidth: 0},
  linkText: {fontSize: 14, textDecorationLine: 'underline'},
});
