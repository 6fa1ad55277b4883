import type { View } from 'react-native';

export interface Modality {
  /**
   * Moves the focus to a dialog and keeps it there: nothing beside `view`, which holds the dialog, can be reached.
   * The returned function gives the focus back.
   */
  hold(view: View, onEscape: () => void): () => void;
}
