/*
 * Tests the checkbox inside a real form: how it affects validity, when its error appears, and that
 * the link within its label works separately.
 */
import {act, fireEvent, render, renderHook, screen} from '@testing-library/react-native';
import {useForm} from 'react-hook-form';

import {t} from '@/i18n';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {LightTheme} from '@/testing/LightTheme';

import {VMTermsCheckbox} from './VMTermsCheckbox';

// Replaces navigation by a mock, so the link test can inspect the call without a navigator.
jest.mock('@/navigation/navigate', () => ({navigateTo: jest.fn()}));

/**
 * Lets pending promises finish inside `act`, because the form validates asynchronously.
 */
const settle = () => act(async () => undefined);

async function renderInForm() {
  // `isValid` is read during rendering on purpose: the form tracks only the state that is read,
  // and would not update it otherwise.
  const {result} = renderHook(() => {
    const form = useForm();
    return {form, canBeSent: form.formState.isValid};
  });
  render(
    <LightTheme>
      <VMTermsCheckbox form={result.current.form} />
    </LightTheme>,
  );
  await settle();
  return result;
}

test('a press on the text allows the form to be sent; an error waits for the first attempt', async () => {
  const result = await renderInForm();
  const error = () => screen.queryByText(t('register:errors:requiredField'));
  const pressLabel = async () => {
    fireEvent.press(screen.getByText(new RegExp(t('register:termsAgreement'))));
    await settle();
  };

  expect(result.current.canBeSent).toBe(false);
  await pressLabel();
  expect(result.current.canBeSent).toBe(true);

  // Unticks the box before any attempt to send: no error yet.
  await pressLabel();
  expect(error()).toBeNull();
  // Sending fails on the unticked box, and from here on the error follows each press.
  await act(() => result.current.form.handleSubmit(() => undefined)());
  expect(error()).toBeTruthy();
  await pressLabel();
  expect(error()).toBeNull();
  await pressLabel();
  expect(error()).toBeTruthy();
});

test('the link opens the terms and leaves the box as it was', async () => {
  const result = await renderInForm();
  fireEvent.press(screen.getByTestId('acceptTermsAndConditions'));
  await settle();
  expect(navigateTo).toHaveBeenCalledWith(ScreenRoutes.TermsAndConditions);
  expect(result.current.form.getValues('termsAndConditions')).toBe(false);
});
