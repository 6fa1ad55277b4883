import { Component, type ReactNode } from 'react';
import { monitoring } from '@/platform/watchers';

/** Around what comes from layouts and from other versions of the app: what cannot be drawn does not take the page along. */
export class LeftOutOnError extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    monitoring.capture(error);
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}
