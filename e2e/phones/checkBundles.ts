import { checkAge } from '@/e2e/support/checkBuild';

/** The bundle for iOS is built first, so no other is older. */
export default (): void => checkAge('dist/bundles', 'ios.js', 'npm test bundles');
