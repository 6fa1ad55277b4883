import { Drawing, ink, Line } from './Icons/Drawing';

/** At the end of a list's row. */
export const Chevron2 = ({ stroke = ink }: { stroke?: string }) => (
  <Drawing width={14}>
    <Line d="M5.2 2.8L9.4 7L5.2 11.2" stroke={stroke} strokeWidth={1.5} />
  </Drawing>
);
