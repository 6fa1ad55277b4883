import { useWindowDimensions } from 'react-native';

/** On larger screens a spread would be higher than what is seen of it. */
const WIDEST = 800;

/** What pages of a book may take of the window's width. */
export const useBookWidth = (share: number): number => share * Math.min(useWindowDimensions().width, WIDEST);
