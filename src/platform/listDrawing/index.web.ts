import {InteractionManager} from 'react-native';

const LONGEST_BATCH = 50; // ms

/**
 * Without a deadline lists wait for an idle moment before they draw further rows. While the mouse wheel turns there is
 * none, and the list would end in blank space.
 */
export function drawRowsWhileScrolling() {
  InteractionManager.setDeadline(LONGEST_BATCH);
  // Draws the rows that are waiting already.
  void InteractionManager.runAfterInteractions();
}
