import { getColor } from '@/components/theme/colors';
import { Drawing, Line } from './Drawing';

/** For dark grounds: the mark itself is always white. */
export const CropIcon = ({ stroke = getColor('BODY_TEXT') }: { stroke?: string }) => (
  <Drawing width={51} height={50}>
    <Line
      d="M25.5 .7179a24.2821 24.2821 0 1 1 0 48.5642a24.2821 24.2821 0 1 1 0-48.5642Z"
      stroke={stroke}
      strokeWidth={0.408103}
    />
    <Line
      d="M18.5 12.5V32H38M13 18H32.5V37.5"
      stroke="white"
      strokeWidth={1.63241}
      strokeLinecap="butt"
      strokeLinejoin="miter"
    />
    <Line d="M19.5 31L31.5 19" stroke="white" strokeWidth={0.816206} strokeDasharray="0.82 3.26" />
  </Drawing>
);
