import {PathsConfig, type LinkTarget} from './pathsConfig';

type PathMatch = {target: LinkTarget; params: Record<string, string>};

export const pathSegments = (path: string) => path.split('/').filter(segment => segment !== '');

export const decodeSegment = (segment: string) => {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
};

/** The parameters of a path that matches the whole pattern; otherwise undefined. */
function matchSegments(pattern: string[], path: string[]): Record<string, string> | undefined {
  const [expected, ...restOfPattern] = pattern;
  if (expected === undefined) {
    return path.length === 0 ? {} : undefined;
  }
  if (expected === '*') {
    for (let taken = 1; taken <= path.length; taken++) {
      const rest = matchSegments(restOfPattern, path.slice(taken));
      if (rest) {
        return rest;
      }
    }
    return undefined;
  }
  if (!expected.startsWith(':')) {
    return path[0] === expected ? matchSegments(restOfPattern, path.slice(1)) : undefined;
  }
  if (expected.endsWith('+')) {
    return path.length > 0 ? {[expected.slice(1, -1)]: path.map(decodeSegment).join('/')} : undefined;
  }
  const isOptional = expected.endsWith('?');
  if (path.length > 0) {
    const rest = matchSegments(restOfPattern, path.slice(1));
    if (rest) {
      return {[expected.slice(1, isOptional ? -1 : undefined)]: decodeSegment(path[0]), ...rest};
    }
  }
  return isOptional ? matchSegments(restOfPattern, path) : undefined;
}

const isLiteral = (segment: string | undefined) =>
  segment !== undefined && segment !== '*' && !segment.startsWith(':');

/** Negative when the first pattern is the more specific one: earlier literals first, then more segments. */
function compareSpecificity(first: string, second: string): number {
  const [a, b] = [pathSegments(first), pathSegments(second)];
  for (let index = 0; index < Math.min(a.length, b.length); index++) {
    if (isLiteral(a[index]) !== isLiteral(b[index])) {
      return isLiteral(a[index]) ? -1 : 1;
    }
  }
  return b.length - a.length;
}

const targetsBySpecificity = [...PathsConfig].sort((a, b) => compareSpecificity(a.pattern, b.pattern));

export function matchPath(path: string): PathMatch | undefined {
  const segments = pathSegments(path);
  for (const target of targetsBySpecificity) {
    const params = matchSegments(pathSegments(target.pattern), segments);
    if (params) {
      return {target, params};
    }
  }
  return undefined;
}
