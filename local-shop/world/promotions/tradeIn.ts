import type {BuyBackInfo, Grade} from '../../../src/models/promotions';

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

export const tradeIn: BuyBackInfo = {
  reference_number: 'BB-2027-0001',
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
