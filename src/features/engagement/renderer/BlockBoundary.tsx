import { Component, type ReactNode } from 'react';
import type { InboxBlock } from '@/commerce/records/engagement';
import { recordFailure } from '@/platform/failures/recordFailure';

interface Props {
  block: InboxBlock;
  children: ReactNode;
}

interface State {
  block?: InboxBlock;
  hasFailed: boolean;
}

/** A block that cannot be drawn leaves a gap and no more. It is tried again when its record is replaced. */
export class BlockBoundary extends Component<Props, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromProps({ block }: Props, state: State): State | null {
    return block === state.block ? null : { block, hasFailed: false };
  }

  static getDerivedStateFromError(): Partial<State> {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown): void {
    recordFailure(error);
  }

  override render(): ReactNode {
    return this.state.hasFailed ? null : this.props.children;
  }
}
