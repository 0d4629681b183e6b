import type {BuyBackInfo, BuyBackRequest, Grade} from '@/models/promotions';

export type BuyBackDevice = BuyBackInfo['devices'][number];
export type BuyBackQuestion = BuyBackInfo['questions'][number];
export type BuyBackAnswer = BuyBackRequest['questions'][number];

/** All answers, by the questions' ids, and the worst condition among them. */
export type BuyBackAssessment = {questions: BuyBackAnswer[]; weakestGrade: Grade};

/** Devices of the same make and model differ in their memory, and so in their price. */
export function nameOf({make, model, memory}: BuyBackDevice, devices: readonly BuyBackDevice[]) {
  const isAlone = devices.filter(other => other.make === make && other.model === model).length < 2;
  return [`${make} - ${model}`, ...(isAlone || memory === '' ? [] : [memory])].join(', ');
}

/** The devices whose make or model contains the text. */
export function handleSearch(devices: readonly BuyBackDevice[], text: string): BuyBackDevice[] {
  const wanted = text.toLowerCase();
  return wanted.trim() === ''
    ? []
    : devices.filter(({make, model}) => [make, model].some(name => name.toLowerCase().includes(wanted)));
}

const GRADES: readonly string[] = ['A', 'B', 'C', 'D'];

/** "A" is the best condition. An unknown grade counts only if there is no other. */
export const getWeakestGrade = (answers: readonly BuyBackAnswer[]): Grade =>
  answers
    .map(({selected_grade}) => selected_grade)
    .reduce((weakest, grade) => (GRADES.indexOf(grade) > GRADES.indexOf(weakest) ? grade : weakest));

/** Undefined until every question is answered. */
export function assess(
  questions: readonly BuyBackQuestion[],
  answers: readonly BuyBackAnswer[],
): BuyBackAssessment | undefined {
  if (questions.length === 0 || answers.length < questions.length) {
    return undefined;
  }
  const sorted = [...answers].sort((one, other) => one.question_id - other.question_id);
  return {questions: sorted, weakestGrade: getWeakestGrade(sorted)};
}

/** The most that is paid for the device in this condition; undefined when nobody offers anything. */
export function bestOffer({offers}: BuyBackDevice, grade: Grade): number | undefined {
  const prices = offers.flatMap(({grades}) => grades[grade] ?? []);
  return prices.length > 0 ? Math.max(...prices) : undefined;
}
