import './unmountAfterEachTest';
import { configure } from '@testing-library/react-native';
import { forgetHeldItems } from '@/platform/secureStorage/secureStorage';
import { actOnRealTimers } from './actOnRealTimers';
import { resetDevice } from './device';

// Screens wait for real requests and for their code to compile, which a busy machine makes slow.
configure({ asyncUtilTimeout: 30_000 });

actOnRealTimers();

beforeEach(() => {
  resetDevice();
  forgetHeldItems();
});
