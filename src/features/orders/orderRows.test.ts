import {getOfflineOrderDetails} from './orderRows';

const shownRows = (purchase: Parameters<typeof getOfflineOrderDetails>[0]) =>
  getOfflineOrderDetails(purchase)
    .filter(({isHidden}) => !isHidden)
    .map(({label, info}) => `${label}: ${info}`);

test('a purchase without an amount cost nothing; one that is known by its number alone claims no price', () => {
  expect(shownRows({id: 5, increment_id: 'B1', date: '2026-03-05T10:20:00'})).toEqual([
    'Numar factura: 5',
    'Data: 05.03.2026',
    'Pret total: 0,00 lei',
    'Numar comanda: B1',
  ]);
  expect(shownRows({increment_id: 'B1'})).toEqual(['Numar comanda: B1']);
});
