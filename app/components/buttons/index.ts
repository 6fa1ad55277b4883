export { Button4 } from './Button4';
export { Button5, Button5 as ButtonStatus } from './Button5';
export { ButtonLined } from './ButtonLined';
export { ButtonPrimary } from './ButtonPrimary';
export { ButtonPulldown } from './ButtonPulldown';
export { ButtonSecondary } from './ButtonSecondary';
export { ButtonTertiary } from './ButtonTertiary';
