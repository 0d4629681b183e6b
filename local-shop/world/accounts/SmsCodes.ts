import {refuse} from '../../core/refusals';
import {localNumber} from '../../core/telephone';

interface CodeRequest {
  telephone: string;
  sentAt: number;
  /** Set when the code is the second step of a sign-in. */
  signsIn?: number;
}

/** Nobody receives a text message from this shop: this code always fits. */
export const SMS_CODE = '123456';
const CODE_LASTS_MILLISECONDS = 300_000;

export class SmsCodes {
  private readonly requests = new Map<string, CodeRequest>();
  private lastId = 9000;

  constructor(private readonly now: () => Date) {}

  /** Answers with the id of the request, which the code is checked against. */
  send(telephone: string, signsIn?: number): string {
    const id = String(++this.lastId);
    this.requests.set(id, {telephone, signsIn, sentAt: this.now().getTime()});
    return id;
  }

  /** Uses up a code request, or says why it can't. */
  check(id: string, code: string, telephone: string): CodeRequest {
    const request = this.requests.get(id);
    if (!request || this.now().getTime() - request.sentAt > CODE_LASTS_MILLISECONDS) {
      throw refuse(400, 'Codul a expirat. Te rugăm să ceri un cod nou.');
    }
    if (code.trim() !== SMS_CODE) {
      throw refuse(
        400,
        'Codul introdus nu este corect. Nu ai primit SMS-ul? <a href="/contact/">Contactează-ne</a>.',
      );
    }
    if (localNumber(telephone) !== localNumber(request.telephone)) {
      throw refuse(400, 'Codul a fost trimis la alt număr de telefon. Te rugăm să ceri un cod nou.');
    }
    this.requests.delete(id);
    return request;
  }
}
