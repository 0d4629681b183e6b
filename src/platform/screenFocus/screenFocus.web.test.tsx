import {act, useEffect, useRef, useState} from 'react';
import {AppRegistry, Text, TextInput, View} from 'react-native';

import {useScreenFocus} from './index.web';

Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: true});

type ScreenProps = {isInFront: boolean; name: string};

function Screen({isInFront, name}: ScreenProps) {
  const screen = useRef<View>(null);
  useScreenFocus(screen, isInFront, name);
  return (
    <View ref={screen}>
      {name !== '' && <Text role="heading">{name}</Text>}
      <TextInput />
    </View>
  );
}

test('the focus goes to a new screen’s heading, also a late one, and back to where it was', () => {
  let show: (screens: ScreenProps[]) => void = () => undefined;
  function Stack() {
    const [screens, setScreens] = useState<ScreenProps[]>([{isInFront: true, name: 'Adrese'}]);
    useEffect(() => {
      show = next => act(() => setScreens(next));
    }, []);
    return screens.map((screen, level) => <Screen key={level} {...screen} />);
  }
  AppRegistry.registerComponent('stack', () => Stack);
  const rootTag = document.body.appendChild(document.createElement('div'));
  act(() => AppRegistry.runApplication('stack', {rootTag}));
  expect(document.activeElement).toBe(document.body);

  const field = rootTag.querySelector('input')!;
  field.focus();
  const beneath = {isInFront: false, name: 'Adrese'};
  show([beneath, {isInFront: true, name: ''}]);
  show([beneath, {isInFront: true, name: 'Adresa noua'}]);
  expect(document.activeElement?.textContent).toBe('Adresa noua');
  expect(document.title).toMatch(/^Adresa noua - /);

  show([{isInFront: true, name: 'Adrese'}]);
  expect(document.activeElement).toBe(field);
});

test('the focus stays near a button that disappears, unless it had left it before', async () => {
  const untilMoved = () => new Promise(resolve => setTimeout(resolve, 10));
  const Stores = () => <Screen isInFront name="Magazine" />;
  AppRegistry.registerComponent('stores', () => Stores);
  const rootTag = document.body.appendChild(document.createElement('div'));
  act(() => AppRegistry.runApplication('stores', {rootTag}));
  const row = rootTag.querySelector('h1')!.parentElement!.appendChild(document.createElement('div'));

  const focusAfter = async (happens: (button: HTMLButtonElement) => void) => {
    const button = row.appendChild(document.createElement('button'));
    button.focus();
    happens(button);
    await untilMoved();
    button.remove();
    await untilMoved();
    return document.activeElement;
  };
  expect(await focusAfter(button => button.blur())).toBe(document.body);
  expect(await focusAfter(() => undefined)).toBe(row);
  // Browsers take the focus from a disabled button.
  const disable = (button: HTMLButtonElement) => {
    button.disabled = true;
    button.blur();
  };
  expect(await focusAfter(disable)).toBe(row);
});
