import type {DimensionValue} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {Text} from '@/theme/Text';

interface TwoLineButtonProps {
  title: string;
  /** The current selection. */
  choice: string;
  width?: DimensionValue;
  testID: string;
  onPress: () => void;
}

/** A button with a title and the current selection. */
export const TwoLineButton = ({title, choice, width, testID, onPress}: TwoLineButtonProps) => (
  <VMButton look="outlined" size="medium" width={width} accessabilityLabel={testID} onPress={onPress}>
    {title}
    {'\n'}
    <Text variant="caption">{choice}</Text>
  </VMButton>
);
