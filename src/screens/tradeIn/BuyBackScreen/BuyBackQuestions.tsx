/*
 * Renders the buy-back questions as radio groups and, once there is a price, the result below
 * them. The chosen answers live here, while the price comes back from the parent as offerPrice. A
 * press stores the answer and passes the new list to assess; when that returns an assessment,
 * onSubmit hands it to the parent, which sets the price. The result block then appears and calls
 * onLayout, so that the parent can scroll to it.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import type {BuyBackInfo} from '@/models/promotions';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {assess, type BuyBackAnswer, type BuyBackAssessment, type BuyBackQuestion} from './estimate';
import {referenceText} from './useTradeIn';

interface BuyBackQuestionsProps {
  buybackInfo: BuyBackInfo;
  /** 0: the phone isn't accepted. Undefined until every question is answered. */
  offerPrice?: number;
  /**
   * Shown in place of the price and the reference when offerPrice is 0.
   */
  unavailableMessage: string;
  /** Called when every question is answered, and again for each changed answer. */
  onSubmit: (assessment: BuyBackAssessment) => void;
  /** Called when the result has been laid out, to scroll to it. */
  onLayout: () => void;
}

/** Asks for the condition of a telephone, and shows what it is worth. */
export function BuyBackQuestions({
  buybackInfo: {questions, reference_number: reference},
  offerPrice,
  unavailableMessage,
  onSubmit,
  onLayout,
}: BuyBackQuestionsProps) {
  const {colors, roles} = useTheme();
  // Holds at most one answer per question, in the order of the latest presses; assess sorts them
  // by id before they leave.
  const [answers, setAnswers] = useState<BuyBackAnswer[]>([]);
  // A line break stands in for the reference, so that splitting at it gives the words before and
  // after. The real reference can then be set between them in a bolder font. This needs a sentence
  // without a line break of its own.
  const [beforeReference, afterReference] = referenceText('\n').split('\n');

  const handleSelect = (
    {question_id}: BuyBackQuestion,
    {option, grade}: BuyBackQuestion['options'][number],
  ) => {
    // Drops the earlier answer to the same question, so a changed mind replaces it. Otherwise the
    // count of answers could reach the count of questions while one was still open.
    const others = answers.filter(answer => answer.question_id !== question_id);
    const next = [...others, {question_id, selected_answer: option, selected_grade: grade}];
    setAnswers(next);
    // Works on next, because answers keeps its old value until the following render. With two
    // questions, the first answer gives undefined and nothing is submitted; the second gives an
    // assessment.
    const assessment = assess(questions, next);
    if (assessment) {
      onSubmit(assessment);
    }
  };

  return (
    <View style={styles.column}>
      <View style={[styles.divider, {backgroundColor: roles.divider}]} />
      {questions.map(question => (
        <View
          key={question.question_id}
          role="radiogroup"
          aria-label={question.question_text}
          style={styles.question}
        >
          <Text variant="label">{question.question_text}</Text>
          <View style={styles.options}>
            {question.options.map(option => {
              // Options are told apart by their text, which is also their key, so the texts must
              // differ within a question.
              const isChosen = answers.some(
                answer =>
                  answer.question_id === question.question_id && answer.selected_answer === option.option,
              );
              // A press on the chosen option does nothing, so the same assessment isn't submitted
              // twice.
              return (
                <Touchable
                  key={option.option}
                  role="radio"
                  aria-checked={isChosen}
                  testID="BuyBack/Option"
                  style={[styles.option, {borderColor: isChosen ? colors.primaryColor : roles.fieldBorder}]}
                  onPress={() => !isChosen && handleSelect(question, option)}
                >
                  <Text variant="body" style={[styles.optionText, isChosen && styles.chosenText]}>
                    {option.option}
                  </Text>
                </Touchable>
              );
            })}
          </View>
        </View>
      ))}
      {offerPrice !== undefined && (
        <View accessibilityLiveRegion="polite" style={styles.question} onLayout={onLayout}>
          {offerPrice === 0 ? (
            <Text variant="label">{unavailableMessage}</Text>
          ) : (
            <>
              <Text variant="label">Poti primi pana la {offerPrice} Lei pentru telefonul tau vechi</Text>
              <Text variant="body">
                {beforeReference}
                <Text style={styles.chosenText}>{reference}</Text>
                {afterReference}
              </Text>
            </>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The options of a question share the row equally through flex: 1. The border is 1 wide whether
 * chosen or not, so a choice changes its colour and doesn't move the layout.
 */
const styles = StyleSheet.create({
  column: {gap: DEFAULT_SIZE},
  divider: {height: 1},
  question: {gap: SMALL_SIZE},
  options: {flexDirection: 'row', gap: SMALL_SIZE},
  option: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 6,
    borderWidth: 1,
    ...leafCorners,
  },
  optionText: {textAlign: 'center'},
  chosenText: {fontFamily: fonts.mediumBoldFont},
});
