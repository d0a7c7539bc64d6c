import { cleanupAsync } from '@testing-library/react-native/pure';

// Registered ahead of the library's own hook, which first lets a turn of the event loop pass:
// an answer arriving in that turn would update the screens of a test that is over.
afterEach(cleanupAsync);
