/*
 * Shows a form next to controls that are driven by hand. The select, text and checkbox fields are
 * tied together by one control object, and the button submits the form through handleSubmit with a
 * handler that does nothing. The picker, radio, switch and labelled checkbox examples stay outside
 * that form: they take their values from local state or fixed props, and their error texts are
 * written in directly.
 */
import {useState} from 'react';

import {FormCheckbox} from '@/components/form/FormCheckbox';
import {FormSelect} from '@/components/form/FormSelect';
import {FormTextField} from '@/components/form/FormTextField';
import {LabelledCheckbox} from '@/components/form/LabelledCheckbox';
import {PickerField} from '@/components/form/PickerField';
import {RadioRow} from '@/components/form/RadioRow';
import {lengthRules, required} from '@/components/form/rules';
import {SwitchRow} from '@/components/form/SwitchRow';
import {useAppForm} from '@/components/form/useAppForm';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMMenuItem} from '@/components/VMMenuItem/VMMenuItem';
import {VMNewsletterCheckbox} from '@/components/VMNewsletterCheckbox/VMNewsletterCheckbox';
import {VMTermsCheckbox} from '@/components/VMTermsCheckbox/VMTermsCheckbox';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';

/**
 * Each name is both value and label in the select, and key, test ID and text in the radio list, so
 * the names must not repeat. The first one is also the radio list's initial choice.
 */
const COLOURS = ['Alb', 'Inox', 'Negru'];
const LONG_PLACE = 'Caras-Severin, cu un nume de localitate peste masura de lung';

/**
 * Serves as the press handler of the static examples and as the submit handler, so even a
 * correctly filled form sends nothing.
 */
const doNothing = () => undefined;

/**
 * handleSubmit(doNothing) returns a function, and the extra pair of brackets calls it at once.
 * Without them a press would only build that function, and no errors would appear.
 */
export function FormFieldsSection() {
  // The starting values leave the three fields unfilled: two empty strings and an unticked box.
  // The names passed to the fields, 'colour', 'message' and 'agrees', have to match these keys.
  // The terms and newsletter checkboxes get the whole form instead of control and a name.
  const form = useAppForm<{colour: string; message: string; agrees: boolean}>({
    defaultValues: {colour: '', message: '', agrees: false},
  });
  const {control} = form;
  // The radio list's choice, separate from the form field of the same name: picking 'Inox' in one
  // leaves the other alone. Each row compares its name with this single value, so one row is
  // chosen at a time.
  const [colour, setColour] = useState(COLOURS[0]);
  const [isOn, setIsOn] = useState(true);
  return (
    <Section>
      <Example title="a form: select, text and checkbox; the button shows their errors">
        <FormSelect
          required
          control={control}
          name="colour"
          rules={{required}}
          label="Culoare"
          placeholder="Selecteaza o culoare"
          choices={COLOURS.map(name => ({value: name, label: name}))}
        />
        <FormTextField
          required
          multiline
          control={control}
          name="message"
          rules={lengthRules(6, 3000)}
          labelText="Mesaj"
        />
        <FormCheckbox
          required
          control={control}
          name="agrees"
          label="Sunt de acord"
          testID="Gallery/Agrees"
        />
        <VMTermsCheckbox form={form} />
        <VMNewsletterCheckbox form={form} />
        <VMButton onPress={() => form.handleSubmit(doNothing)()}>Trimite</VMButton>
      </Example>
      <Example title="PickerField: nothing chosen, chosen, error, disabled">
        <PickerField required label="Judet" placeholder="Alege" selected={undefined} onPress={doNothing} />
        <PickerField label="Localitate" selected={LONG_PLACE} onPress={doNothing} />
        <PickerField
          label="Judet"
          selected={undefined}
          error="Acest camp este obligatoriu"
          onPress={doNothing}
        />
        <PickerField disabled label="Localitate" selected={undefined} onPress={doNothing} />
      </Example>
      <Example title="RadioRow, SwitchRow, LabelledCheckbox with an error">
        {COLOURS.map(name => (
          <RadioRow
            key={name}
            isChosen={name === colour}
            testID={`Gallery/${name}`}
            onPress={() => setColour(name)}
          >
            {name}
          </RadioRow>
        ))}
        <SwitchRow label="Notificari active" isOn={isOn} onChange={setIsOn} testID="Gallery/Switch" />
        <LabelledCheckbox
          label="Sunt de acord"
          checked={false}
          error="Acest camp este obligatoriu"
          testID="Gallery/Error"
          onPress={doNothing}
        />
      </Example>
      <Example title="VMMenuItem">
        <VMMenuItem title="Schimba magazinul" />
      </Example>
    </Section>
  );
}
