/*
 * Runs descriptionOf on small pages that differ in what surrounds the description inside its
 * element.
 */
import {descriptionOf} from './descriptionOf';

/**
 * The first div is a decoy: its data-id must not be taken for an id.
 */
const page = (content: string) =>
  `<body><div data-id="description">alta</div><section class="x" id="description">${content}</section><p>subsol</p></body>`;

test.each([
  ['after the title', '<h2>Descriere</h2><div><div>a</div>b</div><div>c</div>', '<div><div>a</div>b</div>'],
  ['where a blank is the first node', '\n<div>a</div>\n', '<div>a</div>'],
  ['after a comment, with a picture', '<!-- <b> --><img src="a.png">text', '<img src="a.png">'],
  ['that is the only node', '<section>a</section>', '<section>a</section>'],
  ['that never ends', '<h2>Descriere</h2><div>a', '<div>a'],
])('the description %s', (_, content, description) => {
  // Only the unclosed case ends in 'a'. Its page is cut before the closing section tag, so the
  // description runs to the end of the text.
  expect(descriptionOf(content.endsWith('a') ? page(content).split('</section>')[0] : page(content))).toBe(
    description,
  );
});

test('a page without a description has none', () => {
  expect(descriptionOf('<div id="descriptions">a</div>')).toBeUndefined();
});
