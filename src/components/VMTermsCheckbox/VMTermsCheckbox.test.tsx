import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useForm, type UseFormReturn} from 'react-hook-form';
import {Text} from 'react-native';

import {t} from '@/i18n';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {ThemeContext} from '@/theme/ThemeContextProvider';

import {VMTermsCheckbox} from './VMTermsCheckbox';

jest.mock('@/navigation/navigate', () => ({navigateTo: jest.fn()}));

let form: UseFormReturn;
function Form() {
  form = useForm();
  return (
    <ThemeContext value={{theme: 'light', loading: false, setTheme: jest.fn()}}>
      <VMTermsCheckbox form={form} />
      <Text>{form.formState.isValid ? 'can be sent' : 'cannot be sent'}</Text>
    </ThemeContext>
  );
}

const settle = () => act(async () => undefined);
const pressLabel = async () => {
  fireEvent.press(screen.getByText(new RegExp(t('register:termsAgreement'))));
  await settle();
};
const error = () => screen.queryByText(t('register:errors:requiredField'));

beforeEach(async () => {
  render(<Form />);
  await settle();
});

test('a press on the text allows the form to be sent; an error waits for the first attempt', async () => {
  expect(screen.getByText('cannot be sent')).toBeTruthy();
  await pressLabel();
  expect(screen.getByText('can be sent')).toBeTruthy();

  await pressLabel();
  expect(error()).toBeNull();
  await act(() => form.handleSubmit(() => undefined)());
  expect(error()).toBeTruthy();
  await pressLabel();
  expect(error()).toBeNull();
  await pressLabel();
  expect(error()).toBeTruthy();
});

test('the link opens the terms and leaves the box as it was', async () => {
  fireEvent.press(screen.getByTestId('acceptTermsAndConditions'));
  await settle();
  expect(navigateTo).toHaveBeenCalledWith(ScreenRoutes.TermsAndConditions);
  expect(form.getValues('termsAndConditions')).toBe(false);
});
