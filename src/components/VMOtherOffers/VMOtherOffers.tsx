/*
 * Draws a title above a stack of expandable product groups, several of which can be open at once.
 * The open state is held here: a group gets `isOpen`, reports a toggle, and the toggle updates
 * `openStates` and tells the parent about a closing. Once a group reports that it has opened, the
 * parent gets its index and an offset, computed from the fixed group heights and the measured top
 * of the list.
 */
import {type ReactElement, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {SliderItemInfo} from '@/components/VMSlider/VMSlider';
import type {ProductListItem} from '@/models/catalogue';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {ExpandableGroup} from './ExpandableGroup';

// Heights of a group with its bar and the gap below it.
const OPEN_GROUP_HEIGHT = 400;
const CLOSED_GROUP_HEIGHT = 66;

export interface OfferGroup {
  tab_name: string;
  products?: ProductListItem[] | null;
  /** The initial state; a later change opens or closes the group. */
  isExpanded?: boolean;
}

interface VMOtherOffersProps {
  title: string;
  data: readonly OfferGroup[];
  renderOtherOffers: (info: SliderItemInfo<ProductListItem>) => ReactElement | null;
  /** Called after a group has opened, with its offset from the top. */
  onExpandItem?: (index: number, y: number) => void;
  /** Called when a group starts to close. */
  onCollapseItem?: (index: number) => void;
}

/** An accordion of product groups. Empty groups are not shown. */
export function VMOtherOffers({
  title,
  data,
  renderOtherOffers,
  onExpandItem,
  onCollapseItem,
}: VMOtherOffersProps) {
  // Distance from the top of this component to the first group, below the title; 0 until the first
  // layout.
  const [listTop, setListTop] = useState(0);
  // Indexes below, also those passed to the callbacks, count the groups left after this filter,
  // not the entries of `data`.
  const groups = data.filter(({products}) => products?.length);
  const givenStates = groups.map(({isExpanded}) => !!isExpanded);
  const [followed, setFollowed] = useState(givenStates);
  const [openStates, setOpenStates] = useState(givenStates);

  // Sets state during rendering, so React renders again before the children do. It ends there,
  // because `followed` then equals `givenStates`.
  if (givenStates.length !== followed.length || givenStates.some((state, at) => state !== followed[at])) {
    setFollowed(givenStates);
    // Only groups whose given state changed are overridden. If the user closed the first of [true,
    // false] and the given states become [true, true], the result is [false, true].
    setOpenStates(givenStates.map((state, at) => (state === followed[at] ? !!openStates[at] : state)));
  }

  // With `listTop` 50 and the first two groups open and closed, the third starts at 50 + 400 + 66
  // = 516.
  const offsetOf = (index: number) =>
    openStates
      .slice(0, index)
      .reduce((y, isOpen) => y + (isOpen ? OPEN_GROUP_HEIGHT : CLOSED_GROUP_HEIGHT), listTop);

  return (
    <View>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.groups} onLayout={({nativeEvent}) => setListTop(nativeEvent.layout.y)}>
        {groups.map((group, index) => (
          <ExpandableGroup
            key={`${group.tab_name}-${index}`}
            title={group.tab_name}
            products={group.products ?? []}
            isOpen={!!openStates[index]}
            renderProduct={renderOtherOffers}
            onToggle={isOpen => {
              setOpenStates(states => states.map((state, at) => (at === index ? isOpen : state)));
              if (!isOpen) {
                onCollapseItem?.(index);
              }
            }}
            onOpened={() => onExpandItem?.(index, offsetOf(index))}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  groups: {gap: SMALL_SIZE},
  title: {marginBottom: DEFAULT_SIZE, paddingHorizontal: DEFAULT_SIZE},
});
