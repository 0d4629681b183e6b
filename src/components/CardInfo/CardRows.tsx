import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {SMALL_SIZE} from '@/theme/scaling';

import {CardInfoRow} from './CardInfoRow';

export interface CardInfoDetail {
  label: string;
  info?: string | number | null;
  infoStyle?: StyleProp<TextStyle>;
  isHidden?: boolean;
}

interface CardRowsProps {
  details: readonly CardInfoDetail[];
  style?: StyleProp<ViewStyle>;
}

/** Rows of label and value. */
export const CardRows = ({details, style}: CardRowsProps) => (
  <View style={[styles.rows, style]}>
    {details
      .filter(({isHidden}) => !isHidden)
      .map(({label, info, infoStyle}, position) => (
        <CardInfoRow key={`${label}-${position}`} label={label} info={info} infoStyle={infoStyle} />
      ))}
  </View>
);

const styles = StyleSheet.create({rows: {gap: SMALL_SIZE}});
