/*
 * Offers a button for each use of the app-wide message: error, success, long text, a message with
 * a button label, and a confirmation. The section draws no message itself; it only calls
 * addMessage with a text and, as needed, a kind, a label and an action.
 */
import {useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {VMButton} from '@/components/VMButton/VMButton';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';

/**
 * The error example passes the text alone, leaving the kind to addMessage's default, and that text
 * holds HTML tags and a relative link. The confirmation passes a callback as fourth argument,
 * which adds a second message of kind 'success' when it runs; no address is deleted.
 */
export function GeneralMessageSection() {
  const {addMessage} = useGeneralMessage();
  return (
    <Section>
      <Example title="the app-wide message">
        <VMButton
          accessabilityLabel="gallery/error"
          onPress={() =>
            addMessage(
              'Datele nu au putut fi salvate.<br><b>Scrie-ne</b> folosind <a href="/suport-clienti/eroare-actualizare-date">formularul</a>.',
            )
          }
        >
          Eroare
        </VMButton>
        <VMButton
          accessabilityLabel="gallery/success"
          onPress={() => addMessage('Adresa a fost salvata.', 'success')}
        >
          Succes
        </VMButton>
        <VMButton
          accessabilityLabel="gallery/long"
          onPress={() => addMessage('Produsele din cos s-au schimbat intre timp. '.repeat(20), 'info')}
        >
          Text lung
        </VMButton>
        <VMButton
          accessabilityLabel="gallery/info"
          onPress={() =>
            addMessage('Pentru notificari este nevoie de permisiunea ta.', 'info', 'Deschide setarile')
          }
        >
          Informare
        </VMButton>
        <VMButton
          accessabilityLabel="gallery/confirm"
          onPress={() =>
            addMessage('Esti sigur ca vrei sa stergi adresa?', 'confirm', 'Sterge adresa', () =>
              addMessage('Adresa a fost stearsa.', 'success'),
            )
          }
        >
          Confirmare
        </VMButton>
      </Example>
    </Section>
  );
}
