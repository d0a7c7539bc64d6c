import { PureComponent, type ReactElement, type ReactNode } from 'react';
import type { InboxBlock } from '@/commerce/records/engagement';
import { recordFailure } from '@/platform/failures/recordFailure';
import { tellDeveloper } from '@/platform/failures/tellDeveloper';
import { EngagementBlockRegistry } from './EngagementBlockRegistry';

/** What a parent hands to a block and to the blocks nested in it. */
interface Inheritance {
  /** Properties that the record's own fields win over. */
  defaults?: object;
  /** Properties that win over the record's fields. */
  overrides?: object;
  /** The only types to draw. */
  types?: readonly string[];
}

/** The records in a list from outside, which may be missing or hold anything. */
export const recordsOf = <Item extends object>(list: readonly Item[] | undefined): Item[] =>
  Array.isArray(list) ? list.filter((item) => typeof item === 'object' && item !== null) : [];

export const dataKeyExtractor = ({ id, key, order, private_type }: InboxBlock, index: number): string =>
  String(id || key || order || `${String(private_type).toLowerCase()}_${index}`);

interface BlockProps extends Inheritance {
  block: InboxBlock;
}

interface BlockState {
  block?: InboxBlock;
  hasFailed: boolean;
}

/**
 * Draws a record with the component that the registry names. An unknown type draws nothing, and one that cannot be drawn
 * leaves a gap and no more. It is tried again when its record is replaced.
 */
export class Block extends PureComponent<BlockProps, BlockState> {
  override state: BlockState = { hasFailed: false };

  static getDerivedStateFromProps({ block }: BlockProps, state: BlockState): BlockState | null {
    return block === state.block ? null : { block, hasFailed: false };
  }

  static getDerivedStateFromError(): Partial<BlockState> {
    return { hasFailed: true };
  }

  override componentDidMount(): void {
    const { private_type: type } = this.props.block;
    if (type && !EngagementBlockRegistry.has(type))
      tellDeveloper(`No editorial block has the type "${type}".`);
  }

  override componentDidCatch(error: unknown): void {
    recordFailure(error);
    tellDeveloper(String(error));
  }

  override render(): ReactNode {
    const { block, ...inheritance } = this.props;
    const { private_type = '', private_blocks, key: _key, ref: _ref, ...fields } = block;
    const { defaults, overrides, types } = inheritance;
    const Component = EngagementBlockRegistry.get(private_type)?.();
    if (this.state.hasFailed || !Component || (types && !types.includes(private_type))) return null;

    const inCard = (child: InboxBlock) => ({
      ...child,
      cardContainerStyle: block.containerStyle,
    });
    const nested = recordsOf(private_blocks);
    const children = renderBlocks(private_type === 'Card' ? nested.map(inCard) : nested, inheritance);

    return (
      <Component
        {...{ ...defaults, ...fields, ...overrides, children: children.length > 0 ? children : undefined }}
      />
    );
  }
}

export function renderBlocks(blocks: InboxBlock[] | undefined, inheritance?: Inheritance): ReactElement[] {
  return recordsOf(blocks).map((block, index) => (
    <Block key={dataKeyExtractor(block, index)} block={block} {...inheritance} />
  ));
}
