import type { InputAccessoryViewProps } from 'react-native';

/** A page cannot attach anything to the keyboard. */
export const InputAccessoryView = (_props: InputAccessoryViewProps) => null;
