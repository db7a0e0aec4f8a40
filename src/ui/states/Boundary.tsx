import { Component, type ReactNode } from 'react';

import { crashLog } from '@/core/start/crashLog';

interface Props {
  /** In place of what broke; `retry` draws it anew. */
  renderFailure: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** What breaks while it is drawn takes only itself down: everything around it lives on. */
export class Boundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    crashLog.recordError(error, 'drawing');
  }

  retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.renderFailure(this.retry) : this.props.children;
  }
}
