import type {ComponentType} from 'react';

export interface CrashReporter {
  /** Off until the customer's consent switches it on. */
  setEnabled(enabled: boolean): void;
  captureException(error: unknown, tags?: Record<string, string>): void;
  /** Reports what the root component and all below it throw while drawing. */
  wrapRoot<Props extends object>(Root: ComponentType<Props>): ComponentType<Props>;
}
