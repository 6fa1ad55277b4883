export { degToRad, radToDeg } from '../angles';
export { formatBytes } from '../device/byteSize';
export { delay } from '../device/delay';
export { triggerHapticFeedback } from '../device/hapticFeedback';
export { checkAndroidPhotoPermissions } from '../device/photoPermission';
export { getFirebaseToken } from '../device/pushToken';
export { emailCS } from '../device/supportEmail';
export { percentDifference } from '../prices/percentDifference';
export { shuffleArray } from '../shuffleArray';
