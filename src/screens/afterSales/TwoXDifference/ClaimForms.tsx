/*
 * Lays out the loaded orders with their claim forms in one scroll view, followed by the control
 * for further pages. A form reports a sent claim through setSentFor, which mounts the success
 * sheet, and closing that sheet calls the parent's onSent. Ticking a product in the last order
 * scrolls to the end, where the opened form would otherwise lie below the visible part.
 */
import {type ComponentProps, useRef, useState} from 'react';
import {type ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {ListEnd} from '@/features/requests/ListEnd';
import {t} from '@/i18n';
import type {TwoXDifferenceItem, TwoXDifferenceOrder} from '@/models/orders';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import {OrderDetails} from './OrderDetails';
import {SuccessPopUp} from './SuccessPopUp';

interface ClaimFormsProps {
  orders: TwoXDifferenceOrder[];
  list: ComponentProps<typeof ListEnd>['list'];
  /** Called when the shopper has read that a claim was sent. */
  onSent: () => void;
}

const ROOM_ABOVE_KEYBOARD = 75;
/** In ms. The link's field has been measured by then. */
const TWO_X_DIFFERENCE_SCROLL_DELAY = 50;

/** The claim forms of all orders. They scroll without recycling, so that a typed link stays. */
export function ClaimForms({orders, list, onSent}: ClaimFormsProps) {
  const {bottom} = useSafeAreaInsets();
  const scrollView = useRef<ScrollView>(null);
  // Never cleared here. EligibleOrders reloads on onSent and shows its skeleton meanwhile, which
  // unmounts this component together with the sheet and the typed links.
  const [sentFor, setSentFor] = useState<TwoXDifferenceItem>();

  // The form is added by the render after the tick, so scrolling at once would stop at the old
  // end. The optional call covers a scroll view that is gone when the timer fires.
  const scrollToEnd = () =>
    void setTimeout(() => scrollView.current?.scrollToEnd({animated: true}), TWO_X_DIFFERENCE_SCROLL_DELAY);

  return (
    <>
      <VMKeyboardScrollView
        enableOnAndroid
        extraScrollHeight={ROOM_ABOVE_KEYBOARD}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        innerRef={view => {
          scrollView.current = view;
        }}
        contentContainerStyle={[styles.orders, {paddingBottom: bottom + MEDIUM_SIZE}]}
      >
        {orders.map((order, position) => (
          <OrderDetails
            key={`${order.source} ${order.id}`}
            order={order}
            onTick={position === orders.length - 1 ? scrollToEnd : undefined}
            onSent={setSentFor}
          />
        ))}
        <ListEnd list={list} moreLabel={t('myAccount:myOrders:orderDetails:loadMore')} />
      </VMKeyboardScrollView>
      {sentFor && <SuccessPopUp product={sentFor} onClosed={onSent} />}
    </>
  );
}

const styles = StyleSheet.create({orders: {gap: DEFAULT_SIZE}});
