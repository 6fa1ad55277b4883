/** Every movement of React Native's Animated is told where it runs. */
export interface AnimationDriver {
  /** Outside the script thread, where the platform can. */
  useNativeDriver: boolean;
}
