/*
 * Serves the subjects of the contact form and takes in the requests sent with it. A request passes
 * through its text fields, then its chosen subjects, then its photo, and the first failure throws.
 * Only after that is the body put in front of the received incidents.
 */
import type {FastifyInstance} from 'fastify';

import type {CrmSubjects} from '../../src/models/content';
import {refuse} from '../core/refusals';
import {bodyRecord, bodyText} from '../core/requests';
import {typedEmail, typedTelephone, typedText} from '../core/typedFields';
import {subjects} from '../world/content/lists';
import type {World} from '../world/World';

const LARGEST_PHOTO = 5_000_000;

export function registerContact(app: FastifyInstance, {received}: World) {
  app.get('/crm/subjects', async (): Promise<CrmSubjects> => subjects);

  app.post('/crm/incidents', async request => {
    const body = bodyRecord(request);
    // The results of these calls are not used; they stand here for what they refuse.
    typedText(body, 'Name', {most: 60}, 'Numele are cel mult 60 de caractere.');
    typedEmail(body, 'Email');
    typedTelephone(body, 'Phone');
    typedText(body, 'Message', {}, 'Scrie-ne cu ce te putem ajuta.');
    bodyText(body, 'Subject');
    // Requests of the telephone sales have subjects of their own.
    if (!body.InteractionChannel) {
      checkSubjects(body);
    }
    if (body.Attachments !== undefined) {
      // Wrapped like a request, so that the helper for request bodies can read the nested record
      // too.
      checkPhoto(bodyRecord({body: body.Attachments}));
    }
    received.incidents.unshift(body);
    return {success: true};
  });
}

/** Each chosen subject must be a child of the one before it. The placeholder for an empty level is sent as `null`. */
function checkSubjects(body: Record<string, unknown>) {
  let parent: unknown;
  // Relies on the fields standing in the order of their levels, as `parent` is carried from one
  // round to the next.
  for (const {field} of subjects.levels.fields.filter(({level}) => level > 0)) {
    const id = body[field] ?? undefined;
    const known = subjects.types.find(({SubjectId, IsFake}) => SubjectId === id && !IsFake);
    // With `c3` chosen, `c11` is refused because its parent is another subject. After an empty
    // level `parent` is undefined, so `c311` then only has to be a known subject.
    if (id !== undefined && (!known || (parent && known.ParentSubjectId !== parent))) {
      throw refuse(400, 'Subiectul ales nu mai este disponibil.');
    }
    parent = id;
  }
}

function checkPhoto(photo: Record<string, unknown>) {
  // Base64 takes four characters for three bytes, so twice the byte limit leaves room for a photo
  // that fits, and the exact size is checked after decoding. Node skips characters that aren't
  // Base64 instead of throwing, hence the check for an empty result.
  const file = Buffer.from(bodyText(photo, 'file', {most: LARGEST_PHOTO * 2}), 'base64');
  if (photo.Encoding !== 'base64' || !/^(image\/)?(jpe?g|png)$/.test(String(photo.Type)) || !file.length) {
    throw refuse(400, 'Fotografia trebuie să fie de tipul JPEG sau PNG.');
  }
  if (file.length > LARGEST_PHOTO) {
    throw refuse(400, 'Fotografia are cel mult 5 MB.');
  }
}
