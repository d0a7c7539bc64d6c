export { Fragment as VersionOverlay } from 'react';
