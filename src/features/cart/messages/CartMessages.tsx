import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Cart} from '@/models/cart';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

import {ToastCart} from './ToastCart';
import {useClosableMessages} from './useClosableMessages';

/** The backend's messages about the whole cart. */
export function CartMessages({cart}: {cart: Cart | null}) {
  // A response without a list of messages keeps the earlier ones.
  const [source, setSource] = useState(cart);
  if (source !== cart && (!cart || cart.messages)) {
    setSource(cart);
  }
  const {messages, close} = useClosableMessages(source);
  return messages.length > 0 ? (
    <View style={styles.messages}>
      {messages.map((message, position) => (
        <ToastCart key={position} message={message} onRemove={() => close(message)} />
      ))}
    </View>
  ) : null;
}

const styles = StyleSheet.create({messages: {gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE}});
