/*
 * Lays out a heading and a card around the children it is given, and adds a button row below them
 * if there is a handler. It keeps no state: what a press changes or opens is up to the caller.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {Touchable} from '@/components/Touchable/Touchable';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {CheckoutHeading} from '../CheckoutHeading';

interface ChoiceCardProps {
  /**
   * Shown as the heading and repeated in the button's label, because the button's visible text is
   * the same on each card.
   */
  title: string;
  /** Without it the card is read-only. */
  onModify?: () => void;
  /**
   * Has no effect without `onModify`, since the button isn't rendered then.
   */
  modifyTestID?: string;
  children: ReactNode;
}

/** A choice of an earlier checkout step, with a button to change it. */
export function ChoiceCard({title, onModify, modifyTestID, children}: ChoiceCardProps) {
  const {roles} = useTheme();
  return (
    <View style={styles.part}>
      <CheckoutHeading>{title}</CheckoutHeading>
      <CardFrame style={styles.card}>
        {children}
        {onModify && (
          <Touchable
            ignoresDoubleTap
            label={`${t('basket:checkout:modify')}: ${title}`}
            testID={modifyTestID}
            style={[styles.modify, {borderTopColor: roles.divider}]}
            onPress={onModify}
          >
            <Text variant="label" tone="primary">
              {t('basket:checkout:modify')}
            </Text>
          </Touchable>
        )}
      </CardFrame>
    </View>
  );
}

/**
 * The button's border has only its width here. Its colour depends on the theme and is added while
 * rendering.
 */
const styles = StyleSheet.create({
  part: {gap: 10},
  card: {marginHorizontal: DEFAULT_SIZE},
  modify: {height: 48, alignItems: 'center', justifyContent: 'center', borderTopWidth: 1},
});
