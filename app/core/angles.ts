/**
 * Converts between degrees and radians: 180 degrees are Math.PI radians.
 */
export const degToRad = (degrees: number) => (degrees * Math.PI) / 180;
export const radToDeg = (radians: number) => (radians * 180) / Math.PI;
