import type {DimensionValue} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {Text} from '@/theme/Text';

interface TwoLineButtonProps {
  title: string;
  /** What is chosen now. */
  choice: string;
  width?: DimensionValue;
  testID: string;
  onPress: () => void;
}

/** Opens a choice and tells the one in force. */
export const TwoLineButton = ({title, choice, width, testID, onPress}: TwoLineButtonProps) => (
  <VMButton look="outlined" size="medium" width={width} accessabilityLabel={testID} onPress={onPress}>
    {title}
    {'\n'}
    <Text variant="caption">{choice}</Text>
  </VMButton>
);
