/*
 * Draws a coral heart on a white disc; the disc comes first, or it would cover the heart.
 */
import { coral, Drawing, Shape } from '@/components/Icons/Drawing';

export const HeartImage = () => (
  <Drawing width={36}>
    <Shape d="M0 18a18 18 0 1 0 36 0a18 18 0 1 0-36 0Z" fill="white" />
    <Shape
      d="M18 26.6C12.8 23.2 9 19.8 9 15.6C9 12.7 11.1 10.6 13.7 10.6C15.5 10.6 17.1 11.6 18 13.2C18.9 11.6 20.5 10.6 22.3 10.6C24.9 10.6 27 12.7 27 15.6C27 19.8 23.2 23.2 18 26.6Z"
      fill={coral}
    />
  </Drawing>
);
