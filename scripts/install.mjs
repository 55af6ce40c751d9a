// Installs what the lock file asks for, unless it is there already.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

function stop(advice) {
  console.error(advice);
  process.exit(1);
}

// The range of the build's tools. On others npm would leave out parts of them, without a word.
const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || major === 21 || (major === 20 && minor < 19) || (major === 22 && minor < 12))
  stop(`Quorvel needs Node.js 20.19, 22.12 or newer. This is ${process.versions.node}.`);

if (process.cwd().includes('#'))
  stop(`The build reads no path with a "#" in it. Move or rename the folder: ${process.cwd()}`);

const packagesIn = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});

function isInstalled() {
  const installed = packagesIn('node_modules/.package-lock.json'); // npm's own list of what it has put there
  // Optional packages are for other kinds of machines; the one without a path is this project.
  const isThere = ([path, { version, optional }]) =>
    !path || optional || installed[path]?.version === version;
  return Object.entries(packagesIn('package-lock.json')).every(isThere);
}

/** The folder was brought here with its packages: some of them hold code for one kind of machine alone. */
const isFromElsewhere = () =>
  Object.values(packagesIn('node_modules/.package-lock.json')).some(
    ({ os = [process.platform], cpu = [process.arch] }) =>
      !os.includes(process.platform) || !cpu.includes(process.arch),
  );

if (!isInstalled() || isFromElsewhere()) {
  spawnSync('npm ci --include=dev --no-audit --no-fund', { stdio: 'inherit', shell: true });
  // npm may fail and call it a success.
  if (!isInstalled())
    stop('The packages could not be installed. Only this once, they need a network and 1 GB of disk.');
}

// The database leans on more of Windows than Node.js itself does, and its own error names no cure.
if (process.platform === 'win32')
  await import('libsql').catch(() =>
    stop(
      process.arch === 'x64'
        ? 'The database needs the Visual C++ Redistributable: https://aka.ms/vs/17/release/vc_redist.x64.exe'
        : 'On Windows, the database needs the x64 build of Node.js.',
    ),
  );
