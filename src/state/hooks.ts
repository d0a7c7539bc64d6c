import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppStore } from '@/framework/app/types';
import type { AppState } from './types';

export const useAppSelector = useSelector.withTypes<AppState>();

export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();

/** For a handler that needs the state as it is when it runs, without redrawing when it changes. */
export const useAppStore = useStore.withTypes<AppStore>();
