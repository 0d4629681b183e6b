import {useState} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {DeletionSheet} from '@/components/DeletionSheet/DeletionSheet';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {PullToRefresh} from '@/components/PullToRefresh/PullToRefresh';
import {Screen} from '@/components/Screen/Screen';
import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {isKeldaEdition} from '@/config/buildSettings';
import {useFeatureFlag} from '@/config/featureFlags';
import {CARD_SAVED_PATH} from '@/features/payment/paymentPages';
import {PaymentWebPage} from '@/features/payment/PaymentWebPage';
import {SessionCardPayment} from '@/features/payment/SessionCardPayment';
import {t} from '@/i18n';
import type {SavedPaymentCard} from '@/models/payments';
import {ModalNames} from '@/navigation/sheetNames';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {CardItem} from './CardItem';
import {SkeletonCards} from './SkeletonCards';
import {useCardSaving} from './useCardSaving';
import {useSavedCards} from './useSavedCards';

const NEW_PROCESSOR =
  'Am schimbat procesatorul de plăți. Cardurile deja salvate nu mai pot fi folosite. Te rugăm să resalvezi cardul.';

/** The customer's saved cards. */
export function PayUCardsScreen() {
  const insets = useSafeAreaInsets();
  const {getFeatureFlagValue} = useFeatureFlag();
  const usesForm = getFeatureFlagValue('useAdyen');
  const saved = useSavedCards();
  const saving = useCardSaving(saved.reloadAfter);
  const [cardToDelete, setCardToDelete] = useState<SavedPaymentCard>();

  if (saving.page) {
    return (
      <PaymentWebPage
        source={{uri: saving.page}}
        endPath={CARD_SAVED_PATH}
        onEnd={saving.endPage}
        onBack={saving.leavePage}
      />
    );
  }
  return (
    <Screen title={t('myAccount:payUCards:title')} testID="SavedCards" headerProps={{showSearchIcon: false}}>
      {saved.isLoading ? (
        <SkeletonCards />
      ) : saved.hasFailed ? (
        <LoadFailure onRetry={saved.reload} />
      ) : (
        <FlatList
          data={saved.cards}
          keyExtractor={({id}) => String(id)}
          contentContainerStyle={styles.list}
          refreshControl={<PullToRefresh refreshing={saved.isReloading} onRefresh={saved.reload} />}
          ListHeaderComponent={
            usesForm && !isKeldaEdition ? (
              <VMWarningCard message={NEW_PROCESSOR} style={styles.warning} />
            ) : null
          }
          ListEmptyComponent={<VMEmptyListView title={t('myAccount:payUCards:noCards')} />}
          renderItem={({item: card}) => (
            <CardItem
              card={card}
              isBusy={card.id === saved.busyCard?.id}
              isLocked={saved.busyCard !== undefined && card.id !== saved.busyCard.id}
              onSetDefault={usesForm ? undefined : () => saved.makeDefault(card)}
              onDelete={() => setCardToDelete(card)}
            />
          )}
        />
      )}
      {getFeatureFlagValue('canAddNewCard') && !saved.isLoading && (
        <VMBottomActionAreaWithLoader
          insets={insets}
          primaryButton="Adauga un card nou"
          primaryButtonAccessibilityLabel="SavedCards/Add"
          isPrimaryButtonDisabled={!saving.isReady}
          loading={saving.isBusy}
          onPressPrimaryButton={saving.start}
        />
      )}
      {saving.session && <SessionCardPayment savesCard session={saving.session} onEnd={saving.endForm} />}
      <DeletionSheet
        name={ModalNames.DeleteCardValidation}
        isOpen={cardToDelete !== undefined}
        question={t('myAccount:payUCards:deleteMessage')}
        confirmTestID="SavedCards/ConfirmDelete"
        onCancel={() => setCardToDelete(undefined)}
        onConfirm={() => {
          setCardToDelete(undefined);
          if (cardToDelete) {
            saved.remove(cardToDelete);
          }
        }}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: {flexGrow: 1, gap: DEFAULT_SIZE, padding: DEFAULT_SIZE, paddingBottom: 120},
  warning: {marginTop: 0, marginHorizontal: 0},
});
