import { Component, type ReactNode } from 'react';

interface Props {
  children: ReactNode;
  /** Stands in place of the children after one of them threw; `retry` draws them once more. */
  renderFailure: (retry: () => void) => ReactNode;
}

/** Keeps an error to the part of the app that threw it. React writes the details to the console. */
export class FailureBoundary extends Component<Props> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override state = { hasFailed: false };

  private retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.renderFailure(this.retry) : this.props.children;
  }
}
