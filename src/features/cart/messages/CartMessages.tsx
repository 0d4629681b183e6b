import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Cart} from '@/models/cart';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

import {ToastCart} from './ToastCart';
import {useClosableMessages} from './useClosableMessages';

/** What the shop has to say about the cart as a whole. */
export function CartMessages({cart}: {cart: Cart | null}) {
  // An answer without a list of messages doesn't take back what the one before has said.
  const [speaker, setSpeaker] = useState(cart);
  if (speaker !== cart && (!cart || cart.messages)) {
    setSpeaker(cart);
  }
  const {messages, close} = useClosableMessages(speaker);
  return messages.length > 0 ? (
    <View style={styles.messages}>
      {messages.map((message, position) => (
        <ToastCart key={position} message={message} onRemove={() => close(message)} />
      ))}
    </View>
  ) : null;
}

const styles = StyleSheet.create({messages: {gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE}});
