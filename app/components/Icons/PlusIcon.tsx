/*
 * Draws a plus as one filled outline with twelve corners, so it takes a `fill` and no stroke.
 */
import { getColor } from '@/components/theme/colors';
import { Drawing, Shape } from './Drawing';

export const PlusIcon = ({ fill = getColor('BODY_TEXT') }: { fill?: string }) => (
  <Drawing width={26}>
    <Shape d="M11.416 4H14.584V11.416H22V14.584H14.584V22H11.416V14.584H4V11.416H11.416Z" fill={fill} />
  </Drawing>
);
