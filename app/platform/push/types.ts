export type PushAuthorisation = 'authorised' | 'provisional' | 'denied' | 'notDetermined';

export interface OpenedPush {
  data?: Record<string, string>;
}

export interface RemoteNotification {
  /** `userInteraction` 1 means that the member tapped it. */
  data: Record<string, unknown>;
  finishNoData(): void;
}

export interface Push {
  authorisation(): Promise<PushAuthorisation>;
  token(): Promise<string | null>;
  /** A push that brought the app from the background. */
  onOpenedFromBackground(listener: (message: OpenedPush) => void): () => void;
  /** iOS only. */
  onRemoteNotification(listener: (notification: RemoteNotification) => void): () => void;
  clearBadge(): void;
}
