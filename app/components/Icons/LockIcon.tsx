/*
 * Draws a closed padlock in one path: the rounded body, the shackle above it and a short keyhole.
 */
import { Drawing, ink, Line } from './Drawing';

export const LockIcon = ({ stroke = ink }: { stroke?: string }) => (
  <Drawing width={24}>
    <Line
      d="M6.5 10.5H17.5A1.5 1.5 0 0 1 19 12V18.5A1.5 1.5 0 0 1 17.5 20H6.5A1.5 1.5 0 0 1 5 18.5V12A1.5 1.5 0 0 1 6.5 10.5ZM8 10.5V8A4 4 0 0 1 16 8V10.5M12 14.3V16.2"
      stroke={stroke}
      strokeWidth={1.5}
    />
  </Drawing>
);
