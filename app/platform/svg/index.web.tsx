// @ts-expect-error: react-native-web's own way to give an element React Native styles
import { unstable_createElement } from 'react-native';
import type { PathProps, SvgProps, VectorDrawing } from './types';

/** As on phones, a drawing keeps its size in a crowded row. */
const base = { flexShrink: 0 };

/** A browser draws these elements itself: the phone's library would add 40 KB to the page's first script. */
export const { Svg, Path } = {
  Svg: ({ style, ...props }: SvgProps) => unstable_createElement('svg', { ...props, style: [base, style] }),
  Path: (props: PathProps) => <path {...props} />,
} satisfies VectorDrawing;
