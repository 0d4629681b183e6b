import {isExpired} from './isExpired';

test.each(['2027-01-31', '2027/01/31 00:00:00', '2027-01', '2027/1'])(
  'a saved card of %s is valid until the end of its last day',
  cc_exp_date => {
    expect(isExpired({cc_exp_date}, new Date(2027, 0, 31, 12))).toBe(false);
    expect(isExpired({cc_exp_date}, new Date(2027, 1, 1))).toBe(true);
  },
);

test.each(['curand', '0000-00-00', undefined])('a saved card of %s counts as valid', cc_exp_date =>
  expect(isExpired({cc_exp_date})).toBe(false),
);
