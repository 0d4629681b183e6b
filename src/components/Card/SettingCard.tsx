import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {DEFAULT_SIZE} from '@/theme/scaling';

import {CardFrame} from './CardFrame';

/** The card of one setting: a `SwitchRow`, or a row that leads to further settings. */
export const SettingCard = ({children}: {children: ReactNode}) => (
  <CardFrame style={styles.card}>{children}</CardFrame>
);

const styles = StyleSheet.create({card: {paddingVertical: 5, paddingHorizontal: DEFAULT_SIZE}});
