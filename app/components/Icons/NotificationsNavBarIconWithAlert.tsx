import { coral, Drawing, ink, Line, Shape } from './Drawing';

/** The bell opens where the dot sits. */
export const NotificationsNavBarIconWithAlert = ({ stroke = ink }: { stroke?: string }) => (
  <Drawing width={24}>
    <Line
      d="M14.4 4C13.7 3.7 12.9 3.5 12 3.5A6 6 0 0 0 6 9.5V12.6L4.6 15.4A1.1 1.1 0 0 0 5.6 17H18.4A1.1 1.1 0 0 0 19.4 15.4L18 12.6V11.2M9.8 20A2.3 2.3 0 0 0 14.2 20"
      stroke={stroke}
      strokeWidth={1.5}
    />
    <Shape d="M16.5 6a3 3 0 1 0 6 0a3 3 0 1 0-6 0Z" fill={coral} />
  </Drawing>
);
