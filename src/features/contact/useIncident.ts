import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {buildSettings} from '@/config/buildSettings';
import {useChange} from '@/features/requests/useChange';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CrmIncident} from '@/models/content';
import {logFailure} from '@/state/logFailure';

export type IncidentValues = {fullName: string; phone: string; email: string; message: string};

/** What both kinds of requests to the shop's customer service hold. */
export const incidentOf = ({fullName, email, phone, message}: IncidentValues) => ({
  Name: fullName,
  Email: email,
  Phone: phone,
  Message: message,
  StoreId: 1 as const,
  StoreName: buildSettings.WEBSITE_CODE.toLowerCase(),
});

/**
 * Sends a request to the shop's customer service. One whose answer was lost counts as not sent: nobody can look it up,
 * and a second one does no harm.
 */
export function useIncident(onSent: () => void) {
  const addMessage = useAddMessage();
  const post = (incident: CrmIncident) =>
    orvikAxiosInstance.post('/crm/incidents', incident).then(
      () => true,
      error => {
        logFailure('The request to customer service was not sent', error);
        return false;
      },
    );
  const {send, isBusy} = useChange(post, {
    onDone: isSent => {
      if (isSent) {
        onSent();
        addMessage('Solicitarea ta a fost inregistrata!', 'success');
      } else {
        addMessage('Nu s-a putut trimite mesajul. Te rugam sa incerci din nou.', 'error');
      }
    },
  });
  return {sendIncident: (incident: CrmIncident) => void send(incident), isSending: isBusy};
}
