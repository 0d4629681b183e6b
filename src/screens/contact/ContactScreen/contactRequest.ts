import type {CrmIncident} from '@/models/content';
import type {PickedPhoto} from '@/platform/photoPicker';

const WORDS_OF_SUBJECT = 5;

/** The beginning of the message. */
export const subjectOf = (message: string) => message.split(' ').slice(0, WORDS_OF_SUBJECT).join(' ');

export const attachmentOf = ({
  fileName,
  mimeType,
  extension,
  base64,
}: PickedPhoto): CrmIncident['Attachments'] => ({
  Name: fileName,
  Type: mimeType || extension,
  Encoding: 'base64',
  file: base64,
});
