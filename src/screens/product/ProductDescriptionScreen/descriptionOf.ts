const DESCRIPTION_START = /<([a-z][\w-]*)\b[^>]*\sid\s*=\s*(["']?)description\2(?=[\s>])[^>]*>/i;
const TAG_START = /^<([a-z][\w-]*)\b[^>]*>/i;
const CHILDLESS = /^(?:area|base|br|col|embed|hr|img|input|link|meta|source|track|wbr)$/i;

/** Finds the end of an element's content and of its closing tag. `at` is the index after the opening tag. */
function endOfElement(html: string, tag: string, at: number): {content: number; element: number} {
  const tags = new RegExp(`<(/?)${tag}\\b[^>]*>`, 'gi');
  tags.lastIndex = at;
  let depth = 1;
  for (let found = tags.exec(html); found; found = tags.exec(html)) {
    depth += found[1] ? -1 : 1;
    if (depth === 0) {
      return {content: found.index, element: tags.lastIndex};
    }
  }
  return {content: html.length, element: html.length};
}

function endOfNode(html: string): number {
  if (html.startsWith('<!--')) {
    const end = html.indexOf('-->');
    return end < 0 ? html.length : end + 3;
  }
  const [opening, tag] = TAG_START.exec(html) ?? [];
  if (opening && tag) {
    return CHILDLESS.test(tag) ? opening.length : endOfElement(html, tag, opening.length).element;
  }
  const nextTag = html.indexOf('<', 1);
  return nextTag < 0 ? html.length : nextTag;
}

/**
 * Extracts the description from a product's page of the web shop: the second child of the description element, after
 * the title, or its only child.
 */
export function descriptionOf(page: string): string | undefined {
  const start = DESCRIPTION_START.exec(page);
  if (!start) {
    return undefined;
  }
  const contentStart = start.index + start[0].length;
  const content = page.slice(contentStart, endOfElement(page, start[1], contentStart).content);
  const afterFirst = content.slice(endOfNode(content));
  return afterFirst.slice(0, endOfNode(afterFirst)) || content;
}
