import { Drawing, ink, Line } from '@/components/Icons/Drawing';

/** An arrow up and an arrow down. */
export const ReorderSpreadsIcon = ({ size = 32, stroke = ink }: { size?: number; stroke?: string }) => (
  <Drawing width={size} viewBox="0 0 32 32">
    <Line
      d="M12 23V9M7.5 13.5L12 9L16.5 13.5M20 9V23M15.5 18.5L20 23L24.5 18.5"
      stroke={stroke}
      strokeWidth={2}
    />
  </Drawing>
);
