import { Component, type ReactNode } from 'react';
import { beginAnew } from '@/account/session/session';
import { translate } from '@/core/texts/translate';
import type { ColorScheme } from '@/platform/appearance/types';
import { monitoring } from '@/platform/watchers';
import { PlainMessage } from './PlainMessage';

interface ErrorBoundaryProps {
  colorScheme: ColorScheme;
  children: ReactNode;
}

/** In milliseconds. What fails so soon after a new start fails because of what is stored. */
const IN_A_ROW = 60_000;

/**
 * A screen that cannot be drawn does not take the member's work with it: the store stays as it is. Where that fails
 * again, only the unsent work stays, and everything else is loaded anew.
 */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  private startedAgainAt = Number.NEGATIVE_INFINITY;

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    monitoring.capture(error, 'error');
    if (Date.now() - this.startedAgainAt > IN_A_ROW) return;
    this.startedAgainAt = Number.NEGATIVE_INFINITY;
    beginAnew();
    this.setState({ failed: false });
  }

  private readonly startAgain = () => {
    this.startedAgainAt = Date.now();
    this.setState({ failed: false });
  };

  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <PlainMessage
        colorScheme={this.props.colorScheme}
        title={translate('app_error:General.Error.title')}
        body={translate('app_error:General.Error.description')}
        button={translate('app_common:start_again')}
        onPress={this.startAgain}
      />
    );
  }
}
