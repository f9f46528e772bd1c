import { Component, type ReactNode } from 'react';

interface Props {
  children: ReactNode;
  /** Takes the place of what has failed. */
  fallback?: ReactNode;
  onError?: (error: unknown) => void;
}

/** Keeps an error in the drawing of a part from taking the whole app down. */
export class Guard extends Component<Props> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: unknown) {
    this.props.onError?.(error);
  }

  override render() {
    return this.state.failed ? this.props.fallback : this.props.children;
  }
}
