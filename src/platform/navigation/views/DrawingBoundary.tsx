/*
 * Shows what `renderFailure` gives in place of children that threw while drawing. The error enters
 * the state, is reported after the commit, and stays until `retry` clears it and the children are
 * drawn anew.
 */
import { Component, type ReactNode } from 'react';
import { recordFailure } from '@/platform/failures/recordFailure';
import { tellDeveloper } from '@/platform/failures/tellDeveloper';

interface DrawingBoundaryProps {
  inView: boolean;
  renderFailure: (error: unknown, retry: () => void) => ReactNode;
  children: ReactNode;
}

interface DrawingBoundaryState {
  /**
   * The wrapper makes even a thrown null or undefined count as a failure.
   */
  failure?: { error: unknown };
}

/** Keeps a component that throws while drawing from taking the app with it. It tries again at each return to view. */
export class DrawingBoundary extends Component<DrawingBoundaryProps, DrawingBoundaryState> {
  override state: DrawingBoundaryState = {};

  static getDerivedStateFromError(error: unknown): DrawingBoundaryState {
    return { failure: { error } };
  }

  override componentDidCatch(error: unknown): void {
    recordFailure(error);
    tellDeveloper(String(error));
  }

  override componentDidUpdate(before: DrawingBoundaryProps, { failure }: DrawingBoundaryState): void {
    // Only the change from out of view to in view retries; otherwise a component that fails each
    // time would loop. `failure` is the state before the update, so an error thrown on that very
    // return is not retried at once.
    if (failure && this.props.inView && !before.inView) this.retry();
  }

  private readonly retry = () => this.setState({ failure: undefined });

  override render(): ReactNode {
    const { failure } = this.state;
    return failure ? this.props.renderFailure(failure.error, this.retry) : this.props.children;
  }
}
