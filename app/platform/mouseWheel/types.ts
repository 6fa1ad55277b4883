import type { View } from 'react-native';

interface Turn {
  /** More than 1 when it is to come nearer. */
  zoom: number;
  /** In points, from the middle of the view. */
  x: number;
  y: number;
}

export interface MouseWheel {
  /** Hears the wheel of a mouse over a view, and two fingers on a trackpad. Phones have neither. */
  listen(view: View, onTurn: (turn: Turn) => void): () => void;
}
