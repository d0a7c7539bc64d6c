import { createEmitter } from '@/platform/events/createEmitter';

/** Fires when the system kills the process behind a web view. `parameters` names the page it showed. */
export const WebViewCrashDetector = createEmitter<{ parameters: string }>();
