import {ActionTokenScreen} from './ActionTokenScreen';
import {confirmDeletion} from './confirmAction';

/** Opened by the link that deletes the account. */
export const DeleteConfirmationScreen = () => (
  <ActionTokenScreen title="Stergere cont" confirm={confirmDeletion} />
);
