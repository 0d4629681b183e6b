import {act, fireEvent, render, screen} from '@testing-library/react-native';

import {ThemeContext} from '@/theme/ThemeContextProvider';

import {VMFilterPill} from './VMFilterPill';

test('removes its value once, however often it is pressed', async () => {
  const remove = jest.fn();
  render(
    <ThemeContext value={{theme: undefined, loading: false, setTheme: () => undefined}}>
      <VMFilterPill category="Pret" text="100.5-199.99" onPress={remove} />
    </ThemeContext>,
  );
  const pill = screen.getByRole('button', {name: /^100 - 199/});
  fireEvent.press(pill);
  fireEvent.press(pill);
  await act(async () => undefined);
  expect(remove).toHaveBeenCalledTimes(1);
});
