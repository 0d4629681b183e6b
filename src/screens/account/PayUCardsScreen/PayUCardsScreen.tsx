import {useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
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
import {ModalNames} from '@/navigation/routes';
import {RefreshControl} from '@/platform/refreshControl';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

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
          refreshControl={<RefreshControl refreshing={saved.isReloading} onRefresh={saved.reload} />}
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
      <BottomModal
        white
        name={ModalNames.DeleteCardValidation}
        visible={cardToDelete !== undefined}
        onClose={() => setCardToDelete(undefined)}
      >
        <View style={styles.question}>
          <Text variant="title" accessibilityRole="header" style={styles.questionText}>
            {t('myAccount:payUCards:deleteMessage')}
          </Text>
        </View>
        <VMBottomActionArea
          isFlat
          secondaryButton={t('misc:cancel')}
          onPressSecondaryButton={() => setCardToDelete(undefined)}
          primaryButton={t('misc:delete')}
          primaryButtonAccessibilityLabel="SavedCards/ConfirmDelete"
          onPressPrimaryButton={() => {
            setCardToDelete(undefined);
            if (cardToDelete) {
              saved.remove(cardToDelete);
            }
          }}
        />
      </BottomModal>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: {flexGrow: 1, gap: DEFAULT_SIZE, padding: SMALL_SIZE, paddingBottom: 120},
  warning: {marginTop: 0, marginHorizontal: 0},
  question: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: DEFAULT_SIZE},
  questionText: {textAlign: 'center'},
});
