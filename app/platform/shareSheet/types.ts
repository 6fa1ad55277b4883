export interface SharedText {
  title: string;
  message: string;
}

export interface ShareSheet {
  /**
   * Offers a text, links and all, to the other apps of the device. Resolves with the one that took it, "unknown" where
   * the device does not tell, or with nothing when the sheet was closed without a choice. Where the device knows which
   * app asks, a mail reads as `mail` says.
   */
  open(text: SharedText & { mail?: SharedText }): Promise<string | undefined>;
}
