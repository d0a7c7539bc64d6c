/** Puts a preset of the image server beside what the address already asks for. */
export const addImagePreset = (uri: string, preset: string): string =>
  uri + (uri.includes('?') ? preset.replace('?', '&') : preset);

/** Puts a preset of the image server in place of the address's own query. */
export const withImagePreset = (uri: string, preset: string): string => `${uri.split('?')[0]}${preset}`;
