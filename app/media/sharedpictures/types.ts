/** An image that another app has shared into this one. */
export interface Moment {
  /** Of the app's own copy. */
  uri: string;
  /** Of the shared file, where the system tells it. */
  originalUri?: string;
  shared: true;
}
