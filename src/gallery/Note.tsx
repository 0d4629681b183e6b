import type {ReactNode} from 'react';

import {Text} from '@/theme/Text';

/** A text beside a component. */
export function Note({children}: {children: ReactNode}) {
  return <Text variant="body">{children}</Text>;
}
