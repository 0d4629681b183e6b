import {useIsFocused} from '@react-navigation/native';
import {type ReactNode, type RefCallback, useEffect} from 'react';
import {type ScrollView, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {CustomProgressBar} from '@/components/CustomProgressBar/CustomProgressBar';
import {Screen} from '@/components/Screen/Screen';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {isCartEmpty} from '@/features/cart/model/cartContents';
import {CartSummary} from '@/features/cart/totals/CartSummary';
import {openCart} from '@/navigation/navigate';
import {getCartInfoState, getOrderId} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {GuestNotice} from './GuestNotice';

interface CheckoutStepProps {
  title: string;
  testID: string;
  /** Progress of the checkout after this step, from 0 to 1. */
  progress: number;
  canGoOn: boolean;
  onNext: () => void;
  /** Text of the button; by default "Pasul urmator". */
  nextText?: string;
  nextTestID?: string;
  /** Return true to stay on the screen. */
  onBack?: () => boolean;
  scrollRef?: RefCallback<ScrollView>;
  children: ReactNode;
}

/**
 * Opens the cart when there is nothing to buy: it may have been emptied in another tab or on another device, and in
 * browsers Back and Forward reopen the steps of an order that has been placed. The last step says itself that the cart is
 * empty, because ordering empties it before the confirmation opens.
 */
function useEmptyCheckout(isLastStep: boolean) {
  const isFocused = useIsFocused();
  const {cart, orderStage} = useSelector(getCartInfoState);
  const wasOrdered = useSelector(getOrderId) !== null && orderStage === null;
  const isOver = isFocused && (wasOrdered || !isLastStep) && cart !== null && isCartEmpty(cart);
  useEffect(() => {
    if (isOver) {
      openCart();
    }
  }, [isOver]);
}

/** The layout of a checkout step: progress bar, content, and the button to the next step. */
export function CheckoutStep({
  title,
  testID,
  progress,
  canGoOn,
  onNext,
  nextText,
  nextTestID,
  onBack,
  scrollRef,
  children,
}: CheckoutStepProps) {
  const {colors, roles} = useTheme();
  useEmptyCheckout(nextText !== undefined);
  return (
    <Screen title={title} testID={testID} onBack={onBack} headerProps={{showSearchIcon: false}}>
      <CustomProgressBar
        label="Pasii comenzii"
        progress={progress}
        progressColor={colors.primaryColor}
        backgroundColor={roles.divider}
      />
      <VMKeyboardScrollView
        innerRef={scrollRef}
        enableOnAndroid
        extraScrollHeight={MEDIUM_SIZE}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <GuestNotice style={styles.notice} />
        {children}
      </VMKeyboardScrollView>
      <CartSummary
        buttonText={nextText}
        testID={nextTestID}
        disabledButton={!canGoOn}
        onPressButton={onNext}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Space for the button, which covers the end of the content.
  content: {gap: DEFAULT_SIZE, paddingTop: MEDIUM_SIZE, paddingBottom: 200},
  notice: {marginTop: 0},
});
