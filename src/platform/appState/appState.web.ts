/*
 * Turns the page's visibility into the simulated state, and hands the same setter to the
 * simulator's controls.
 */
import { exposeControls } from '@/platform/simulator/exposeControls';
import { setAppState, simulatedAppState } from './simulatedAppState';

document.addEventListener('visibilitychange', () => setAppState(document.hidden ? 'background' : 'active'));
exposeControls({ setAppState });

export const appState = simulatedAppState;
