/** The editor of a print loads it ahead. */
export const photoCropper = () => import('@/screens/PhotoCropper').then(({ PhotoCropper }) => PhotoCropper);
