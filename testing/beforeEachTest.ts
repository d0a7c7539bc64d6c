import './unmountAfterEachTest';
import { configure } from '@testing-library/react-native';
import { actOnRealTimers } from './actOnRealTimers';
import { resetDevice } from './device';

// Screens wait for real requests, and a busy machine needs more than the default second.
configure({ asyncUtilTimeout: 8000 });

actOnRealTimers();

beforeEach(resetDevice);
