import {useState} from 'react';
import {useForm} from 'react-hook-form';

import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';
import {ChoiceSheet} from '@/components/ChoiceSheet/ChoiceSheet';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMDropdown} from '@/components/VMDropdown/VMDropdown';
import {VMMenuItem} from '@/components/VMMenuItem/VMMenuItem';
import {VMNewsletterCheckbox} from '@/components/VMNewsletterCheckbox/VMNewsletterCheckbox';
import {VMTermsCheckbox} from '@/components/VMTermsCheckbox/VMTermsCheckbox';

const COLOURS = ['Alb', 'Inox', 'Negru'];

export function FormFieldsSection() {
  const form = useForm();
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState<string>();
  return (
    <Section>
      <Example title="VMDropdown: nothing chosen, chosen, error">
        <VMDropdown placeholder="Selecteaza un judet" />
        <VMDropdown selected="Caras-Severin, cu un nume de localitate peste masura de lung" />
        <VMDropdown hasError placeholder="Selecteaza un judet" errorMessage="Acest camp este obligatoriu" />
      </Example>
      <Example title="VMDropdown with its ChoiceSheet">
        <VMDropdown selected={chosen} placeholder="Selecteaza o culoare" onPress={() => setIsOpen(true)} />
        <ChoiceSheet
          title="Selecteaza o culoare"
          isOpen={isOpen}
          onClose={() => setIsOpen(false)}
          choices={COLOURS}
          chosen={chosen}
          onChoose={position => setChosen(COLOURS[position])}
        />
      </Example>
      <Example title="VMMenuItem">
        <VMMenuItem title="Schimba magazinul" />
      </Example>
      <Example title="consent check boxes">
        <VMTermsCheckbox form={form} />
        <VMNewsletterCheckbox form={form} />
        <VMButton onPress={() => form.handleSubmit(() => undefined)()}>Trimite</VMButton>
      </Example>
    </Section>
  );
}
