import type { View } from 'react-native';

export interface Modality {
  /**
   * Moves the focus to a dialog and keeps it there: nothing beside `view`, which holds the dialog, can be reached.
   * The returned function gives the focus back.
   */
  hold(view: View, onEscape: () => void): () => void;
  /** Says whether a view that stays in place, covered by another, can be reached by keyboard. */
  setReachable(view: View | null, isReachable: boolean): void;
}
