import { getColor } from '@/components/theme/colors';
import { Drawing, Line, Shape } from './Drawing';

/** For dark grounds: the disc is half white and half black whatever the colour. */
export const BlackAndWhiteIcon = ({ stroke = getColor('BODY_TEXT') }: { stroke?: string }) => (
  <Drawing width={50}>
    <Line
      d="M25 .6888a24.3112 24.3112 0 1 1 0 48.6224a24.3112 24.3112 0 1 1 0-48.6224Z"
      stroke={stroke}
      strokeWidth={0.35}
    />
    <Line
      d="M25 11.8864a13.1136 13.1136 0 1 1 0 26.2272a13.1136 13.1136 0 1 1 0-26.2272Z"
      fill="white"
      stroke={stroke}
      strokeWidth={0.707626}
    />
    <Shape d="M15.7273 34.2727A13.1136 13.1136 0 0 1 34.2727 15.7273Z" fill="#232323" />
  </Drawing>
);
