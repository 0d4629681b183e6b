import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {getCartInfoState} from '@/state/selectors';

/** An `onBack` for the screen that sends the order. On iPhones a swipe doesn't leave it either. */
export function useStayWhileSending(): () => boolean {
  const navigation = useNavigation();
  const isSending = useSelector(getCartInfoState).orderStage === 'sending';
  useEffect(() => navigation.setOptions({gestureEnabled: !isSending}), [navigation, isSending]);
  return () => isSending;
}
