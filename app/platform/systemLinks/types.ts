export interface SystemLinks {
  canOpen(url: string): Promise<boolean>;
  /** Hands an address to the system: a web page, an e-mail, a telephone number. */
  open(url: string): Promise<void>;
  /** The system's settings page of this app. */
  openSettings(): Promise<void>;
}
