export interface ReducedMotion {
  /** The member has asked the device for less movement. */
  current(): boolean;
}
