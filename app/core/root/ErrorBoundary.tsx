import { Component, type ReactNode } from 'react';
import { translate } from '@/core/texts/translate';
import type { ColorScheme } from '@/platform/appearance/types';
import { monitoring } from '@/platform/watchers';
import { PlainMessage } from './PlainMessage';

interface ErrorBoundaryProps {
  colorScheme: ColorScheme;
  children: ReactNode;
}

/** A screen that cannot be drawn does not take the member's work with it: the store stays as it is. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    monitoring.capture(error, 'error');
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <PlainMessage
        colorScheme={this.props.colorScheme}
        title={translate('app_error:General.Error.title')}
        body={translate('app_error:General.Error.description')}
        button={translate('app_common:start_again')}
        onPress={() => this.setState({ failed: false })}
      />
    );
  }
}
