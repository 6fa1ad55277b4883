export interface DeviceKeyboard {
  dismiss(): void;
  /** Tells how much of the screen's foot the keyboard covers whenever that changes: 0 when it has gone. */
  onHeight(listener: (height: number) => void): () => void;
}
