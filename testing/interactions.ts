import { act, fireEvent, screen } from '@testing-library/react-native';

export const pressButton = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/** Waits for the button to show, and for what its press starts to be drawn. */
export async function pressWhenShown(name: string) {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
}

/** Moves a fake clock on. */
export const passTime = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** What texts say. Some have their last words joined, so that none stands alone on its line. */
export const wordsOf = (texts: { props: { children?: unknown } }[]) =>
  texts.map(({ props }) => String(props.children).replaceAll('\u00A0', ' '));
