import type { StyleProp, ViewStyle } from 'react-native';
import { coral, Drawing, ink, Line, Shape, yellow } from '@/components/Icons/Drawing';
import { namedColors } from '@/components/theme/colors';

interface Face {
  color: string;
  /** Its lines. */
  look: string;
  /** An open mouth. */
  mouth?: string;
}

const dots = 'M17 20.5h.01M31 20.5h.01';

/** From the worst to the best. */
const faces: Face[] = [
  {
    color: coral,
    look: 'M14 16L19 18.5M34 16L29 18.5M17.5 23h.01M30.5 23h.01M16.5 34.5C19 29.5 29 29.5 31.5 34.5',
  },
  { color: namedColors.TINT_RED_PINK, look: `${dots}M17 33C20 30 28 30 31 33` },
  { color: yellow, look: `${dots}M17.5 31.5H30.5` },
  { color: namedColors.TINT_GREEN, look: `${dots}M16 29C19 34.5 29 34.5 32 29` },
  {
    color: namedColors.TITLE_TEXT,
    look: 'M13.5 21C14.5 17.5 18.5 17.5 19.5 21M28.5 21C29.5 17.5 33.5 17.5 34.5 21',
    mouth: 'M15 27.5H33C33 33 29 37 24 37C19 37 15 33 15 27.5Z',
  },
];

export const ratings = faces.map((_, place) => place + 1);

interface FacePictureProps {
  /** 1 to 5. */
  rating: number;
  style?: StyleProp<ViewStyle>;
}

/** How a member feels who rates an order so. */
export function FacePicture({ rating, style }: FacePictureProps) {
  const face = faces[rating - 1];
  if (!face) return null;
  return (
    <Drawing viewBox="0 0 48 48" style={style}>
      <Shape d="M3 24a21 21 0 1 0 42 0a21 21 0 1 0-42 0Z" fill={face.color} stroke={ink} strokeWidth={2.5} />
      <Line d={face.look} stroke={ink} strokeWidth={3} />
      {face.mouth && (
        <Shape d={face.mouth} fill="white" stroke={ink} strokeWidth={2.5} strokeLinejoin="round" />
      )}
    </Drawing>
  );
}
