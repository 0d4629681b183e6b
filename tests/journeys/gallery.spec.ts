/*
 * Opens each section of the component gallery at two widths and in both colour schemes and
 * measures whether its content is wider than its box. The nested loops register 2 × 2 = 4 tests.
 */
import {expect, test} from './fixture';

test.use({withGallery: true});

for (const colorScheme of ['light', 'dark'] as const) {
  for (const width of [320, 390]) {
    test.describe(`${width} points wide, ${colorScheme}`, () => {
      test.use({colorScheme, viewport: {width, height: 844}});

      test('every component of the kit can be drawn and fits', async ({page}) => {
        await page.goto('/gallery');
        const titles = page.getByRole('radiogroup', {name: 'Section'}).getByRole('radio');
        // The call of all() below does not wait, so an empty list would pass without checking
        // anything.
        await expect(titles).not.toHaveCount(0);
        await page.evaluate(() => document.fonts.ready);

        for (const title of await titles.all()) {
          await title.click();
          await expect(title).toBeChecked();
          const section = page.getByTestId('Gallery/Section');
          const overflow = await section.evaluate(({scrollWidth, clientWidth}) => scrollWidth - clientWidth);
          expect.soft(overflow, `${await title.textContent()} overflows sideways`).toBe(0);
        }
      });
    });
  }
}
