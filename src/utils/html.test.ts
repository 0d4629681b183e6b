import {addDomainLink} from './html';

const shop = 'https://www.velmar.example';

test('links of the shop lead to the shop, others stay', () => {
  expect(addDomainLink('<a href="/x">1</a><a href="https://a.ro/">2</a><a href="y">3</a> 11pc')).toBe(
    `<a href="${shop}/x">1</a><a href="https://a.ro/">2</a><a href="y">3</a> 113px`,
  );
  expect(addDomainLink('')).toBeUndefined();
});
