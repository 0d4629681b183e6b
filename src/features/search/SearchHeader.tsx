/*
 * Places the search bar in the shared header, using the header's search mode.
 */
import type {EdgeInsets} from 'react-native-safe-area-context';

import {HeaderType, VMHeader} from '@/components/VMHeader/VMHeader';

import {VMSearch} from './VMSearch/VMSearch';

interface SearchHeaderProps {
  insets?: Pick<EdgeInsets, 'top'>;
  /**
   * Left out, it falls back to the default in `VMSearch`, which shows the scanner button.
   */
  withQRButton?: boolean;
}

/** The header with the search bar. */
export const SearchHeader = ({insets, withQRButton}: SearchHeaderProps) => (
  <VMHeader insets={insets} mode={HeaderType.withSearch} search={<VMSearch withQRButton={withQRButton} />} />
);
