import { configure } from '@testing-library/react-native';
import { resetDevice } from './device';

// Screens wait for real requests, and a busy machine needs more than the default second.
configure({ asyncUtilTimeout: 8000 });

beforeEach(resetDevice);
