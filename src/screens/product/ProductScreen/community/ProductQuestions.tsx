import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {AddQuestionSheet} from '@/features/reviews/ProductQuestions/AddQuestionSheet';
import {useRequireCustomer} from '@/features/reviews/useRequireCustomer';
import {t} from '@/i18n';
import type {ProductQuestion} from '@/models/reviews';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {Section} from '../Section';
import {SectionAction} from './SectionAction';

interface ProductQuestionsProps {
  productSKU: string;
  productQuestions: ProductQuestion[];
  questionsNumber?: number;
}

/** Questions about the product, or a button to ask the first one. */
export function ProductQuestions({productSKU, productQuestions, questionsNumber = 0}: ProductQuestionsProps) {
  const navigation = useAppNavigation();
  const requireCustomer = useRequireCustomer();
  const [isAsking, setIsAsking] = useState(false);
  const first = productQuestions[0];
  const hasQuestions = questionsNumber > 0;
  const text = first?.body ?? (hasQuestions ? undefined : t('product:questions:emptyTitle'));

  const openQuestions = () => {
    if (navigation.isFocused()) {
      navigation.navigate(ScreenRoutes.QuestionsScreen, {productSKU});
    }
  };
  const ask = () => {
    if (requireCustomer({message: t('product:noAccountQuestionsWarning'), type: 'error'})) {
      setIsAsking(true);
    }
  };

  return (
    <Section
      testID="Product/Questions"
      title={t('product:questions:title')}
      count={
        questionsNumber === 1
          ? t('product:singleQuestion')
          : t('product:numberOfQuestions', {numberOfQuestions: questionsNumber})
      }
    >
      <CardFrame style={styles.card}>
        {text !== undefined && (
          <Text variant="body" numberOfLines={first ? 2 : undefined} style={styles.text}>
            {text}
          </Text>
        )}
        <SectionAction
          hasDivider={text !== undefined}
          testID="Product/Questions/Action"
          onPress={hasQuestions ? openQuestions : ask}
        >
          {hasQuestions ? t('product:questions:seeAllQuestions') : t('product:questions:addQuestion')}
        </SectionAction>
      </CardFrame>
      <AddQuestionSheet productSKU={productSKU} isOpen={isAsking} onClose={() => setIsAsking(false)} />
    </Section>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: DEFAULT_SIZE},
  text: {margin: DEFAULT_SIZE},
});
