// Installs what the lock file asks for, unless it is there already.
import { execSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const packagesIn = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});
const installed = packagesIn('node_modules/.package-lock.json'); // npm's own list of what it has put there

// Optional packages are for other kinds of machines; the one without a path is this project.
const isMissing = ([path, { version, optional }]) =>
  path && !optional && installed[path]?.version !== version;
if (Object.entries(packagesIn('package-lock.json')).some(isMissing))
  execSync('npm ci --no-audit --no-fund', { stdio: 'inherit' });
