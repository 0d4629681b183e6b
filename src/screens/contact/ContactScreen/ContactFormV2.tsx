import {useState} from 'react';
import type {UseFormReturn} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {FormTextField} from '@/components/form/FormTextField';
import {useFormRules} from '@/components/form/useFormRules';
import {VMButton} from '@/components/VMButton/VMButton';
import {contactFields, EMPTY_VALUES} from '@/features/contact/contactFields';
import {TermsTick} from '@/features/contact/TermsTick';
import {incidentOf, useIncident} from '@/features/contact/useIncident';
import {UploadImage} from '@/features/photos/UploadImage';
import {useUploadImage} from '@/features/photos/useUploadImage';
import {EmailField} from '@/features/session/form/EmailField';
import type {CrmSubjects} from '@/models/content';
import {socialSdk} from '@/platform/socialSdk';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {attachmentOf, subjectOf} from './contactRequest';
import {buildContactSchema, buildPayloadSelections, indexContactSubjects} from './contactSchema';
import {type ChosenSubjects, SubjectFields} from './SubjectFields';

/** The level whose choice completes the subject. */
const LAST_LEVEL = 'InteractionSubmotive';

interface ContactFormProps {
  form: UseFormReturn<typeof EMPTY_VALUES>;
  contactData: CrmSubjects;
  /** Scrolls the screen down by so many points. */
  scrollXPixels: (y: number) => void;
  /** The request is about a store. */
  feedback?: string;
  storeName?: string;
}

/** A request to the shop's customer service. */
export function ContactFormV2({form, contactData, scrollXPixels, feedback, storeName}: ContactFormProps) {
  const {control} = form;
  const [chosen, setChosen] = useState<ChosenSubjects>({});
  const {photos, addPhoto, removePhoto, clearPhotos} = useUploadImage(1);
  const emailRules = useFormRules('email');
  const schema = buildContactSchema(contactData.levels);
  const index = indexContactSubjects(contactData.types, schema.validLevels);

  const {sendIncident, isSending} = useIncident(() => {
    setChosen({});
    clearPhotos();
    form.resetField('message');
    form.resetField('terms');
    form.clearErrors();
    socialSdk.logEvent('Contact');
  });
  const submit = form.handleSubmit(values =>
    sendIncident({
      ...incidentOf(values),
      Subject: subjectOf(values.message),
      ...(photos[0] && {Attachments: attachmentOf(photos[0])}),
      ...(feedback && {origin: 'store_feedback'}),
      ...(storeName && {PhysicalStoreName: storeName}),
      ...buildPayloadSelections(schema.order, chosen),
    }),
  );

  return (
    <View>
      <Text variant="title" accessibilityRole="header" style={styles.heading}>
        Date si formular de contact
      </Text>
      <FormTextField required control={control} {...contactFields.fullName} />
      <FormTextField required control={control} {...contactFields.phone} />
      <EmailField control={control} name="email" rules={emailRules} labelText="Introdu adresa de email" />
      <Text variant="caption" tone="muted" style={styles.note}>
        Raspunsul va fi comunicat in scris pe adresa de e-mail mentionata in cererea transmisa, in termen de
        maximum 15 zile de la data solicitarii tale.
      </Text>
      <Text variant="heading" accessibilityRole="header" style={styles.heading}>
        Ai nevoie de suport legat de:
      </Text>
      <SubjectFields
        schema={schema}
        index={index}
        chosen={chosen}
        onChoose={next => {
          setChosen(next);
          scrollXPixels(100);
        }}
      />
      {chosen[LAST_LEVEL] && (
        <>
          <FormTextField
            required
            control={control}
            {...contactFields.message}
            labelText="Te rugam sa faci o scurta descriere a situatiei pentru care ai nevoie de ajutor:"
          />
          <View style={styles.lowerPart}>
            <UploadImage caption="Imagine" photos={photos} most={1} onAdd={addPhoto} onRemove={removePhoto} />
            <TermsTick control={control} />
            <Text variant="caption" tone="muted">
              Informatie - Pentru informatii suplimentare, va rugam sa accesati pagina Protectia Datelor cu
              Caracter Personal.
            </Text>
            <VMButton
              size="medium"
              disabled={isSending}
              accessabilityLabel="Contact/Send"
              onPress={() => void submit()}
            >
              Aplica
            </VMButton>
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {marginBottom: DEFAULT_SIZE},
  note: {marginBottom: DEFAULT_SIZE},
  lowerPart: {gap: DEFAULT_SIZE},
});
