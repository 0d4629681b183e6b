import type {Article} from './articles';
import {fold} from './text';
import {pathTo} from './tree';

interface Entry {
  article: Article;
  name: string[];
  rest: string[];
}

const split = (text: string) =>
  fold(text)
    .split(/[^a-z0-9.]+/)
    .filter(Boolean);

/** Finds products by the beginnings of their words, with or without diacritics. */
export class ProductSearch {
  private readonly entries: Entry[];

  constructor(articles: Article[]) {
    this.entries = articles.map(article => ({
      article,
      name: split(article.name),
      rest: [
        ...split(article.sku),
        ...pathTo(article.node).flatMap(node => split(node.name)),
        ...split(article.line.noun),
      ],
    }));
  }

  /** Best matches first. Every word of the term must be found. */
  find(term: string): Article[] {
    // "frigidere" also finds "frigider": a long word may lose its ending.
    const words = split(term).map(word => ({word, stem: word.length > 5 ? word.slice(0, -2) : word}));
    if (!words.length) {
      return [];
    }
    const found: {article: Article; score: number}[] = [];
    for (const {article, name, rest} of this.entries) {
      let score = article.popularity;
      const all = words.every(({word, stem}) => {
        const inName = name.findIndex(other => other.startsWith(word));
        if (inName >= 0) {
          score += 20 - Math.min(inName, 9) + (name[inName] === word ? 5 : 0);
          return true;
        }
        const elsewhere = rest.some(
          other => other.startsWith(word) || (word.length > 5 && other.startsWith(word.slice(0, -2))),
        );
        score += 4;
        return elsewhere;
      });
      if (all) {
        found.push({article, score});
      }
    }
    return found.sort((one, other) => other.score - one.score).map(({article}) => article);
  }
}
