// Installs what is missing, builds it all and serves it.
import './install.mjs';
import { spawnSync } from 'node:child_process';

// Building takes more than a gigabyte, which its process would hold for as long as it lives: it has one of its own.
const { status } = spawnSync(process.execPath, ['scripts/build.mjs'], { stdio: 'inherit' });
if (status !== 0) process.exit(status ?? 1);
const { runService } = await import('../build/node/service/service.js');
await runService();
