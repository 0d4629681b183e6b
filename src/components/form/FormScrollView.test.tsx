/*
 * Tests a whole form, with its fields inside the scroll view, in two respects: how a late record
 * merges with what has been typed, and which field gets the focus after a refused submit. `Form`
 * stands for a screen whose record may arrive by a rerender. The three fields are all required,
 * and `type`, `send` and `valueOf` drive them from outside.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';

import {LightTheme} from '@/testing/LightTheme';
import {TextInput} from '@/theme/TextInput';

import {FormScrollView} from './FormScrollView';
import {FormTextField} from './FormTextField';
import {required} from './rules';
import {useAppForm} from './useAppForm';

type Values = {name: string; city: string; street: string};

const empty: Values = {name: '', city: '', street: ''};

/**
 * The mounted inputs by field name, filled through `inputRef`, so that a test can replace their
 * methods.
 */
const inputs: {[name in keyof Values]?: object | null} = {};

function Form({record, onSend}: {record?: Partial<Values>; onSend?: (values: Values) => void}) {
  // Without a record `values` is undefined and the empty defaults apply. A partial record is
  // filled up with empty strings.
  const {control, handleSubmit} = useAppForm<Values>({
    defaultValues: empty,
    values: record && {...empty, ...record},
  });
  return (
    <LightTheme>
      <FormScrollView control={control}>
        {(['name', 'city', 'street'] as const).map(name => (
          <FormTextField
            key={name}
            control={control}
            name={name}
            rules={{required}}
            testID={name}
            inputRef={input => {
              inputs[name] = input;
            }}
          />
        ))}
      </FormScrollView>
      <TextInput testID="send" onSubmitEditing={() => void handleSubmit(values => onSend?.(values))()} />
    </LightTheme>
  );
}

/**
 * The async `act` also waits for the promises with which the form validates and submits.
 */
const type = (name: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByTestId(name), text));
const send = () => act(async () => fireEvent(screen.getByTestId('send'), 'submitEditing'));
const valueOf = (name: string) => screen.getByTestId(name).props.value;

test('a record that arrives late fills only what nobody has changed', async () => {
  const onSend = jest.fn();
  const {rerender} = render(<Form onSend={onSend} />);
  await type('city', 'Turda');
  await act(async () => rerender(<Form onSend={onSend} record={{name: 'Ana', city: 'Cluj-Napoca'}} />));
  expect(['name', 'city', 'street'].map(valueOf)).toEqual(['Ana', 'Turda', '']);

  // Emptying a field counts as a change too, so 'Ana Pop' from the second record must not refill
  // it, while the untouched street is still filled.
  await type('name', '');
  await act(async () =>
    rerender(<Form onSend={onSend} record={{name: 'Ana Pop', street: 'Str. Garii 1'}} />),
  );
  expect(['name', 'city', 'street'].map(valueOf)).toEqual(['', 'Turda', 'Str. Garii 1']);

  // The name is required, so the form would be refused if it stayed empty.
  await type('name', 'Ana');
  await send();
  expect(onSend).toHaveBeenCalledWith({name: 'Ana', city: 'Turda', street: 'Str. Garii 1'});
});

test('a refused form shows the topmost wrong field each time, whichever was drawn first', async () => {
  render(<Form />);
  const focused: string[] = [];
  // The fields are drawn as name, city, street, but these positions put the street (20) above the
  // city (30), so drawing order and position give different answers.
  Object.entries({name: 10, city: 30, street: 20}).forEach(([name, top]) =>
    Object.assign(inputs[name as keyof Values]!, {
      getBoundingClientRect: () => ({top}),
      focus: () => focused.push(name),
    }),
  );
  await type('name', 'Ana');
  await send();
  // Nothing has changed since the last attempt, yet the focus has to be set again.
  await send();
  // Now only the city is wrong, so it comes next although it is the lowest.
  await type('street', 'Str. Garii 1');
  await send();
  expect(focused).toEqual(['street', 'street', 'city']);
});
