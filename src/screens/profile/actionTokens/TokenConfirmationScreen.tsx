import {ActionTokenScreen} from './ActionTokenScreen';
import {confirmEmail} from './confirmAction';

/** Opened by the link that confirms a new e-mail address. */
export const TokenConfirmationScreen = () => <ActionTokenScreen title="Confirmare" confirm={confirmEmail} />;
