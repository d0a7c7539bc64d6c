import { forgetAnswers } from '@/state/QueryProvider';

// An answer goes a moment after the last screen that shows it, when the next test may have begun.
afterEach(forgetAnswers);
