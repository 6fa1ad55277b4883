export interface Screen {
  lockPortrait(): void;
  /** The picture that the system itself shows while the program loads. */
  hideLaunchPicture(): void;
  /** The development build's overlay for warnings. */
  silenceLogOverlay(): void;
}
