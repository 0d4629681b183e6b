/*
 * Holds a fixed price list for used telephones and judges customers' requests against it. A visit
 * hands out a numbered reference together with the same devices and questions for everybody. A
 * later check recomputes grade and price from the answers sent in, so what the client claims must
 * agree with the list, and the reference must come from a visit to the same instance.
 */
import type {BuyBackInfo, BuyBackRequest, Grade} from '../../../src/models/promotions';
import {refuse} from '../../core/refusals';

/**
 * The part of a device's top price paid for each grade: at 1700, B gives 1275, C 765 and D 255.
 * The letters must sort from best to worst, because check() takes the last one as the worst.
 */
const SHARES: Record<Grade, number> = {A: 1, B: 0.75, C: 0.45, D: 0.15};

const device = (
  make: string,
  model: string,
  memory: string,
  ...prices: number[]
): BuyBackInfo['devices'][number] => ({
  make,
  model,
  memory,
  offers: prices.map(price => ({
    grades: Object.fromEntries(
      // A cheap phone with a broken screen isn't taken.
      Object.entries(SHARES).map(([grade, share]) => [
        grade,
        price < 400 && grade === 'D' ? 0 : Math.round(price * share),
      ]),
    ) as Record<Grade, number>,
  })),
});

const offered: Omit<BuyBackInfo, 'reference_number'> = {
  devices: [
    device('Apple', 'iPhone 15', '128 GB', 1700),
    device('Apple', 'iPhone 15', '256 GB', 1900),
    device('Apple', 'iPhone 16 Pro', '256 GB', 2400, 2550),
    device('Auralis', 'Nova 80', '128 GB', 900),
    device('Auralis', 'Nova 80', '256 GB', 1050),
    device('Nordek', 'Vega 60', '128 GB', 650),
    device('Zentari', 'Orion 30', '64 GB', 320),
  ],
  questions: [
    {
      question_id: 3,
      question_text: 'Cum arată carcasa?',
      options: [
        {option: 'Ca nouă', grade: 'A'},
        {option: 'Zgârieturi fine', grade: 'B'},
        {option: 'Lovituri vizibile', grade: 'C'},
      ],
    },
    {
      question_id: 1,
      question_text: 'Telefonul pornește și se încarcă?',
      options: [
        {option: 'Da', grade: 'A'},
        {option: 'Nu', grade: 'D'},
      ],
    },
    {
      question_id: 2,
      question_text: 'Ecranul este întreg?',
      options: [
        {option: 'Da, fără zgârieturi', grade: 'A'},
        {option: 'Are zgârieturi', grade: 'B'},
        {option: 'Este spart', grade: 'D'},
      ],
    },
  ],
};

/** What the shop pays for old telephones. Each visitor gets a reference, which the offer is found by in a store. */
export class TradeIn {
  private readonly references = new Set<string>();

  visit(): BuyBackInfo {
    // References are never taken out of the set, so its size plus one is a new number each time:
    // the first visit gets 0001, the second 0002.
    const reference_number = `BB-2027-${String(this.references.size + 1).padStart(4, '0')}`;
    this.references.add(reference_number);
    return {reference_number, ...offered};
  }

  /** Refuses what nobody was offered. */
  check({
    reference_number,
    make,
    model,
    memory,
    device_grade,
    offer_price,
    ...answer
  }: Partial<BuyBackRequest>) {
    const phone = offered.devices.find(
      other => other.make === make && other.model === model && other.memory === memory,
    );
    // One grade for each question, whatever order the answers arrive in. A missing answer or an
    // unknown text gives undefined, which refuses the request below.
    const grades = offered.questions.map(({question_id, options}) => {
      const given = answer.questions?.find(other => other.question_id === question_id);
      return options.find(({option}) => option === given?.selected_answer)?.grade;
    });
    // The best of the phone's offers at this grade counts. With 2400 and 2550 at grade B these are
    // 1800 and 1913, so only 1913 is accepted.
    const price = phone && Math.max(...phone.offers.map(offer => offer.grades[device_grade!] ?? 0));
    if (
      !this.references.has(reference_number ?? '') ||
      grades.includes(undefined) ||
      grades.sort().at(-1) !== device_grade ||
      offer_price !== price ||
      ![0, 1, 2].includes(answer.offer_status!)
    ) {
      throw refuse(400, 'Oferta pentru acest telefon nu mai este valabilă.');
    }
  }
}
