import { useWindowDimensions } from 'react-native';

/** The diagonal of a large phone: nothing grows further in a browser's window. */
const LARGEST = 1026;

/** Sizes in hundredths of the window's diagonal. */
export function useResponsiveSize(): (size: number) => number {
  const { width, height } = useWindowDimensions();
  const diagonal = Math.min(Math.hypot(width, height), LARGEST);
  return (size) => Math.round((diagonal * size) / 100);
}
