/*
 * Draws three social marks as plain lines, 24 points wide and in a colour that the caller must
 * give.
 */
import { Drawing, Line } from './Drawing';

interface SocialIconProps {
  color: string;
}

/**
 * A note: a round head, a stem and a curved flag.
 */
export const TiktokIcon = ({ color }: SocialIconProps) => (
  <Drawing width={24}>
    <Line
      d="M5 16.5a4 4 0 1 0 8 0a4 4 0 1 0-8 0ZM13 16.5V3.5C13.4 6.7 15.6 8.7 19 9"
      stroke={color}
      strokeWidth={2}
    />
  </Drawing>
);

/**
 * A camera: the body with its raised top, and the lens.
 */
export const InstagramIcon = ({ color }: SocialIconProps) => (
  <Drawing width={24}>
    <Line
      d="M8.5 5L9.4 3.8A2 2 0 0 1 11 3H13A2 2 0 0 1 14.6 3.8L15.5 5H17.5A3.5 3.5 0 0 1 21 8.5V16.5A3.5 3.5 0 0 1 17.5 20H6.5A3.5 3.5 0 0 1 3 16.5V8.5A3.5 3.5 0 0 1 6.5 5ZM8 12.3a4 4 0 1 0 8 0a4 4 0 1 0-8 0Z"
      stroke={color}
      strokeWidth={2}
    />
  </Drawing>
);

/**
 * A hooked stem and a crossbar form the f.
 */
export const FacebookIcon = ({ color }: SocialIconProps) => (
  <Drawing width={24}>
    <Line d="M16.5 4.3C12.8 3 10.5 4.6 10.5 8V21M6.5 12H15" stroke={color} strokeWidth={3} />
  </Drawing>
);
