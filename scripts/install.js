// Runs before `npm start` and `npm test`, so that both work on a fresh clone. Plain Node: nothing is installed yet.
const { execSync } = require('node:child_process');
const { existsSync, statSync } = require('node:fs');

const installed = 'node_modules/.package-lock.json';

if (!existsSync(installed) || statSync(installed).mtimeMs < statSync('package-lock.json').mtimeMs) {
  console.log('Installing packages…');
  execSync('npm ci --include=dev --loglevel=error', { stdio: 'inherit' });
}
