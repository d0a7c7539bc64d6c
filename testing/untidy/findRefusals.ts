import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { findRefusedProps } from '@/testing/findRefusedProps';

const refusalsIn = (view: ReactTestRendererJSON | string): string[] =>
  typeof view === 'string'
    ? []
    : [
        ...findRefusedProps(view.type, { ...view.props, ...StyleSheet.flatten(view.props.style) }),
        ...(view.children ?? []).flatMap(refusalsIn),
      ];

/** What is on the screen of a test, and would end the app on a phone. */
export const findRefusals = (): string[] => [...new Set([screen.toJSON() ?? []].flat().flatMap(refusalsIn))];
