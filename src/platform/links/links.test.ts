import {Linking} from 'react-native';

import {openAddress} from '.';

test.each([
  ['https://www.velmar.example/x', true],
  ['tel:0722123456', true],
  ['geo:44.4,26.1?q=Velmar', true],
  ['intent://scan/#Intent;scheme=zxing;end', false],
  ['file:///data/user/0/app/token', false],
  ['javascript:alert(1)', false],
  ['velmar://cont/modificare-email/a1', false],
])('of the addresses that a text may hold, %s opens: %s', async (address, isOpened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  expect(await openAddress(address)).toBe(isOpened);
  expect(openURL).toHaveBeenCalledTimes(isOpened ? 1 : 0);
  openURL.mockRestore();
});
