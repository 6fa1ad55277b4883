export interface Haptics {
  /** A light tick; nothing on devices without it. */
  impactLight(): void;
}
