export interface DeviceKeyboard {
  dismiss(): void;
}
