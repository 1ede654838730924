import { Component, type PropsWithChildren } from 'react';
import { localize } from '@/localization/localize';
import { recordCustomError } from './globalErrorHandler';
import { StartFailure } from './StartFailure';

/** An error while drawing leaves nothing on the screen; here the user gets a way back to the app's first screen. */
export class CrashGuard extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch = recordCustomError;

  private readonly retry = () => this.setState({ hasFailed: false });

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <StartFailure message={localize('LABEL')('An error occurred')} onRetry={this.retry} />;
  }
}
