import {act, fireEvent, screen} from '@testing-library/react-native';

import {untilIdle} from './scriptedGateway';

type Element = Parameters<typeof fireEvent.press>[0];

/** Presses an element, or the one with a test id, and waits for the requests that this sends. */
export const press = (target: Element | string) =>
  act(async () => {
    fireEvent.press(typeof target === 'string' ? screen.getByTestId(target) : target);
    await untilIdle();
  });

/** Types into the field with a test id, and waits for the requests that this sends. */
export const typeInto = (testId: string, text: string) =>
  act(async () => {
    fireEvent.changeText(screen.getByTestId(testId), text);
    await untilIdle();
  });
