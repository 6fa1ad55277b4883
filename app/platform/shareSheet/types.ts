export interface ShareSheet {
  /** Offers a text, links and all, to the other apps of the device. One that is closed without a choice is no failure. */
  open(text: { title: string; message: string }): Promise<void>;
}
