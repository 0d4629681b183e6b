import {useEffect, useRef, useState} from 'react';
import {Keyboard} from 'react-native';

import {atMost, findError, required} from '@/components/form/rules';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {failureText} from '@/features/requests/failureText';
import {useLock} from '@/features/requests/useLock';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import {getAuthInfoState} from '@/state/selectors';
import {store} from '@/state/store';
import {INVALID_PHONE_NUMBER, internationalNumber} from '@/utils/internationalNumber';
import {validateMobilePhoneNumber} from '@/utils/validators';

import {changeCustomer} from '../changeCustomer';
import {loadCustomer} from '../loadCustomer';
import {usePhoneNumber} from './usePhoneNumber';
import type {ValidatePhoneNumberModalProps} from './ValidatePhoneNumberModal';
import {useCodeCountdown} from '../smsCode/useCodeCountdown';

/** A Romanian mobile number. */
const numberRules = {
  required,
  maxLength: atMost(15),
  validate: (number: unknown) => validateMobilePhoneNumber(number, t('phoneValidation:invalidPhone')),
};

const sendCode = async (telephone: string) =>
  (await orvikAxiosInstance.post<{data?: {id?: Id}}>('/customer-management/sms-code/send', {telephone})).data
    ?.data?.id;

const checkCode = (requestId: Id, sentCode: string, telephone: string) =>
  orvikAxiosInstance.put(pathOf`/customer-management/sms-code/${requestId}/validate`, {
    sent_code: sentCode,
    telephone,
  });

/** A code counts once, so after a lost answer it is refused. Then the customer's record tells. */
async function isValidated(telephone: string): Promise<boolean> {
  const held = await loadCustomer().catch(() => undefined);
  return (
    Boolean(held?.is_telephone_validated) &&
    internationalNumber(held?.telephone ?? '') === internationalNumber(telephone)
  );
}

/** The sheet calls `onClose` also after its parent has closed it. The parent is notified only once. */
function useReportOnce({visible, onClose}: Pick<ValidatePhoneNumberModalProps, 'visible' | 'onClose'>) {
  const hasReported = useRef(false);
  useEffect(() => {
    if (visible) {
      hasReported.current = false;
    }
  }, [visible]);
  return (isValidated?: boolean) => {
    if (!hasReported.current) {
      hasReported.current = true;
      onClose(isValidated);
    }
  };
}

export function usePhoneValidation(props: ValidatePhoneNumberModalProps) {
  const {telephone, disabledPhoneInput} = props;
  const close = useReportOnce(props);
  const addMessage = useAddMessage();
  const runAlone = useLock();
  const number = usePhoneNumber(telephone);
  const countdown = useCodeCountdown();
  const [phoneError, setPhoneError] = useState('');
  const [isSending, setIsSending] = useState(false);
  const [requestId, setRequestId] = useState<Id>();
  /** The number to which the last code was sent. */
  const [numberWithCode, setNumberWithCode] = useState<object>();
  const [code, setCode] = useState('');
  const [codeError, setCodeError] = useState('');
  const [canSave, setCanSave] = useState(false);

  const numberToSend = () => {
    const toSend = number.toSend();
    if (number.isInternational && !toSend) {
      addMessage(INVALID_PHONE_NUMBER, 'error');
    }
    return toSend;
  };

  const send = () =>
    runAlone(async () => {
      setPhoneError('');
      const toSend = numberToSend();
      const fault =
        number.isInternational || disabledPhoneInput ? undefined : findError(number.text, numberRules);
      if (fault || !toSend) {
        setPhoneError(fault ?? '');
        return;
      }
      setIsSending(true);
      await sendCode(toSend).then(
        id => {
          if (id) {
            setRequestId(id);
            setNumberWithCode(number.typed);
            countdown.start();
          }
        },
        error => setPhoneError(failureText(error) ?? ''),
      );
      setIsSending(false);
    });

  const save = () =>
    runAlone(async () => {
      Keyboard.dismiss();
      setCanSave(false);
      setCodeError('');
      const toSend = numberToSend();
      if (!toSend || !requestId) {
        return;
      }
      const customerId = getAuthInfoState(store.getState())?.customer.id;
      const finish = () => {
        setCodeError('');
        changeCustomer(customerId, {telephone: toSend, is_telephone_validated: true});
        close(true);
      };
      await checkCode(requestId, code, toSend).then(finish, error => {
        setCodeError(failureText(error) ?? '');
        // Most refused codes are wrong ones, so the message and the next attempt don't wait for this.
        void isValidated(toSend).then(isDone => isDone && finish());
      });
    });

  const canSend =
    number.text !== '' && !isSending && (number.typed !== numberWithCode || countdown.isExpired);

  return {
    phone: {
      text: number.text,
      country: number.country,
      isInternational: number.isInternational,
      error: phoneError,
      change: number.setText,
      changeCountry: number.setCountry,
    },
    code: {
      text: code,
      error: codeError,
      isEditable: requestId !== undefined,
      change: (text: string) => {
        setCode(text);
        if (text) {
          setCanSave(true);
        }
      },
    },
    send: {
      isEnabled: canSend,
      label: t(
        requestId === undefined
          ? 'phoneValidation:sendSMS'
          : canSend
            ? 'phoneValidation:resendSMS'
            : 'phoneValidation:smsSent',
      ),
      press: send,
    },
    save: {isEnabled: canSave, press: save},
    secondsLeft: countdown.secondsLeft,
    close: () => close(),
  };
}
