export interface ShareSheet {
  /**
   * Offers a text, links and all, to the other apps of the device. Resolves with the one that took it, "unknown" where
   * the device does not tell, or with nothing when the sheet was closed without a choice.
   */
  open(text: { title: string; message: string }): Promise<string | undefined>;
}
