/** Listens to the page around the app (the phone frame, or a journey). Other origins are not heard. */
export function onFrameMessage(type: string, listener: (message: Record<string, unknown>) => void): void {
  window.addEventListener('message', ({ origin, data }) => {
    if (origin === window.location.origin && data?.type === type) listener(data);
  });
}
