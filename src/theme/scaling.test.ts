/*
 * Checks each scaling function with a size of 10.
 */
import {moderateScale, pixelScale, scale, verticalScale} from './scaling';

test('sizes grow with the window: by its width, its height, or part of the way', () => {
  // The tests' window is 750 × 1334.
  const sizes = [scale(10), verticalScale(10), moderateScale(10), moderateScale(10, 0.2), pixelScale(10)];
  // The width gives 10 × 750 / 378 ≈ 19.8, so 20; the height gives 10 × 1334 / 762 ≈ 17.5, so 18.
  // Half and a fifth of the way from 10 to 20 are 15 and 12, and `pixelScale` takes one off 20.
  expect(sizes).toEqual([20, 18, 15, 12, 19]);
});
