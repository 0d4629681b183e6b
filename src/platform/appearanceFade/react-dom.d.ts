declare module 'react-dom' {
  /** Renders at once what the callback changes. */
  export function flushSync(change: () => void): void;
}
