/*
 * Draws the three marks at 20 points on a grid of 24, each in the single colour that its button
 * hands over.
 */
import { Drawing, Line, Shape } from './Drawing';

/** The marks of the sign-in buttons. */
interface SignInIconProps {
  /**
   * Required: there is no default colour here.
   */
  color: string;
}

/**
 * The fruit is an area and the leaf a line, so the colour is given twice.
 */
export const AppleIcon = ({ color }: SignInIconProps) => (
  <Drawing width={20} viewBox="0 0 24 24">
    <Shape
      d="M12 7.6C13.2 7.6 14.2 6.5 16 6.5C18.9 6.5 20.8 9 20.8 12.6C20.8 17 18.1 21.5 15.4 21.5C14.1 21.5 13.4 20.8 12 20.8C10.6 20.8 9.9 21.5 8.6 21.5C5.9 21.5 3.2 17 3.2 12.6C3.2 9 5.1 6.5 8 6.5C9.8 6.5 10.8 7.6 12 7.6Z"
      fill={color}
    />
    <Line d="M12 5.5C12 3.7 13 2.6 14.6 2.4" stroke={color} strokeWidth={2} />
  </Drawing>
);

/**
 * An open ring runs anticlockwise from the upper right and turns inwards as the bar of the G.
 */
export const GoogleIcon = ({ color }: SignInIconProps) => (
  <Drawing width={20} viewBox="0 0 24 24">
    <Line d="M18.4 5.6A9 9 0 1 0 21 12H13" stroke={color} strokeWidth={3} />
  </Drawing>
);

/**
 * An envelope whose flap dips to a rounded point.
 */
export const EmailIcon = ({ color }: SignInIconProps) => (
  <Drawing width={20} viewBox="0 0 24 24">
    <Line
      d="M6.5 5H17.5A3.5 3.5 0 0 1 21 8.5V15.5A3.5 3.5 0 0 1 17.5 19H6.5A3.5 3.5 0 0 1 3 15.5V8.5A3.5 3.5 0 0 1 6.5 5ZM4 7L10.2 12Q12 13.5 13.8 12L20 7"
      stroke={color}
      strokeWidth={2}
    />
  </Drawing>
);
