export type LogLevel = 'info' | 'warning' | 'error' | 'debug';

export interface ProductAnalytics {
  enable(on: boolean): void;
  event(name: string, params?: object): Promise<void>;
  viewItem(params: object): Promise<void>;
  addToCart(params: object): Promise<void>;
  purchase(params: object): Promise<void>;
  setUserId(uid: string): Promise<void>;
}

export interface CrashLog {
  enable(on: boolean): void;
  setUserId(uid: string): Promise<void>;
}

export interface ErrorMonitoring {
  init(options: {
    dsn: string;
    environment: string;
    release?: string;
    autoSessionTracking: true;
    tracesSampleRate: 1;
    profilesSampleRate: 1;
    attachViewHierarchy: true;
    watchdogTerminationTracking?: false;
  }): void;
  breadcrumb(crumb: { category: string; message: string; level: LogLevel; data?: object }): void;
  /** Keeps name and message of an error, never the whole record: it may hold a request. Passes over `Abandoned`. */
  capture(error: unknown, level?: 'info' | 'error'): void;
  setExtra(key: string, value: unknown): void;
  setUser(user: object): void;
}

export interface Attribution {
  create(options: {
    appToken: string;
    environment: 'sandbox' | 'production';
    verbose?: boolean;
    externalDeviceId?: string;
  }): void;
  event(event: { token: string; revenue?: number; currency?: string; transactionId?: string }): void;
  requestTracking(): Promise<number>;
  setPushToken(token: string): void;
}

export interface CustomerMessaging {
  initialise(options: { siteId: string; apiKey: string; region: 'EU'; inAppMessages: boolean }): void;
  identify(id: string, attributes: object): void;
  clear(): void;
  setAttributes(attributes: object): void;
}

export interface SessionRecording {
  optIntoSchematic(): void;
  start(options: { userAppKey: string; enableAutomaticScreenNameTagging: false }): void;
  setUserIdentity(uid: string): void;
  setUserProperty(name: string, value: string): void;
  /** The screen that is seen from now on. */
  tagScreenName(name: string): void;
}

/** Messages of the cloud service that open over the app. It keeps them back until they are allowed. */
export interface InAppMessages {
  allow(): void;
}
