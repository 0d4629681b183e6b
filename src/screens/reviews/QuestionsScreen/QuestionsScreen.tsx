import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {PagedList} from '@/features/requests/PagedList';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {BOTTOM_BUTTON_ROOM, BottomButton} from '@/features/reviews/BottomButton';
import {ProductSortSheet} from '@/features/reviews/controls/ProductSortSheet';
import {TwoLineButton} from '@/features/reviews/controls/TwoLineButton';
import {pageOf} from '@/features/reviews/pageOf';
import {AddQuestionSheet} from '@/features/reviews/ProductQuestions/AddQuestionSheet';
import {productVariations, reviewedSkus} from '@/features/reviews/productVariations';
import {SkeletonReviewCard} from '@/features/reviews/SkeletonReviewCard';
import {useRequireCustomer} from '@/features/reviews/useRequireCustomer';
import type {ReviewOrder} from '@/gateway/services/ReviewService';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import type {ProductQuestion} from '@/models/reviews';
import {useRouteParams} from '@/navigation/routeParams';
import {ModalNames} from '@/navigation/sheetNames';
import {getAuthInfoState, getConfigurableOptions} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {VMCommentsPopup} from './VMCommentsPopup';
import {VMQuestionCard} from './VMQuestionCard';

type OpenSheet = 'sort' | 'comments' | 'question';

/** All questions about a product and its variants. */
export function QuestionsScreen() {
  const {productSKU = ''} = useRouteParams<'QuestionsScreen'>() ?? {};
  const bottomInset = useTabBarInset();
  const requireCustomer = useRequireCustomer();
  const userId = useSelector(getAuthInfoState)?.customer?.id;
  const options = useSelector(getConfigurableOptions(productSKU));
  // Kept in the state, because the product may be removed from the store while this screen is open.
  const [variations] = useState(() => productVariations(options));
  const skus = reviewedSkus(variations, productSKU);
  const [sorting, setSorting] = useState<ReviewOrder>('date');
  const [openSheet, setOpenSheet] = useState<OpenSheet>();
  const [commented, setCommented] = useState<ProductQuestion>();
  // `onClose` comes after the closing animation, when the next sheet may already be open.
  const close = (sheet: OpenSheet) => () =>
    setOpenSheet(current => (current === sheet ? undefined : current));

  const list = usePagedRequest(
    ['questions', skus, sorting],
    async page => pageOf((await Services.reviewService.getQuestionsPage({skus, page, sortBy: sorting})).data),
    {firstPage: 0, idOf: ({_id}) => _id, isPublic: true, keepsEarlierItems: true},
  );

  const ask = () => {
    if (requireCustomer({message: t('product:questions:noAccountQuestionWarning')})) {
      setOpenSheet('question');
    }
  };

  return (
    <Screen testID="Questions" title={t('product:questions:title')} headerProps={{showSearchIcon: false}}>
      {!!list.items?.length && (
        <View style={styles.sort}>
          <TwoLineButton
            title={t('components:sort')}
            choice={t(`sortingOptions:${sorting}`)}
            testID="Questions/Sort"
            onPress={() => setOpenSheet('sort')}
          />
        </View>
      )}
      <PagedList
        list={list}
        keyOf={({_id}) => _id}
        skeleton={<SkeletonReviewCard heights={[45, 80, 45]} />}
        empty={<VMEmptyListView title={t('product:questions:emptyTitle')} />}
        contentContainerStyle={[styles.list, {paddingBottom: bottomInset + BOTTOM_BUTTON_ROOM}]}
        renderItem={question => (
          <VMQuestionCard
            question={question}
            userId={userId}
            tags={variations[question.productSku]}
            onComment={() => {
              setCommented(question);
              setOpenSheet('comments');
            }}
          />
        )}
      />
      {!list.isLoading && <BottomButton title={t('product:questions:addQuestion')} onPress={ask} />}
      <ProductSortSheet
        isOpen={openSheet === 'sort'}
        currentSorting={sorting}
        onClose={close('sort')}
        onSortChange={order => (order === sorting ? void list.reload() : setSorting(order))}
      />
      <BottomModal
        white
        name={ModalNames.QuestionComments}
        visible={openSheet === 'comments'}
        onClose={close('comments')}
      >
        {commented && <VMCommentsPopup question={commented} onClose={close('comments')} />}
      </BottomModal>
      <AddQuestionSheet
        productSKU={productSKU}
        isOpen={openSheet === 'question'}
        onClose={close('question')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  sort: {padding: DEFAULT_SIZE},
  list: {flexGrow: 1, gap: DEFAULT_SIZE, paddingHorizontal: DEFAULT_SIZE},
});
