import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { inject } from 'vitest';
import { benchmark } from './benchmark';

type Chunk = { file: string; css?: string[]; imports?: string[] };

/** The files that a module of the build needs before it can run. */
function filesOf(manifest: Record<string, Chunk>, name: string, found = new Set<string>()) {
  const chunk = manifest[name];
  if (!chunk || found.has(chunk.file)) return found;
  for (const file of [chunk.file, ...(chunk.css ?? [])]) found.add(file);
  for (const each of chunk.imports ?? []) filesOf(manifest, each, found);
  return found;
}

benchmark(
  "JavaScript and CSS until the student's frame shows, packed",
  { budget: 200, unit: 'KiB' },
  async () => {
    const folder = inject('clientFolder');
    const manifest = JSON.parse(readFileSync(`${folder}/.vite/manifest.json`, 'utf8'));
    const files = filesOf(manifest, 'index.html');
    filesOf(manifest, 'src/sx/frame/StudentExperienceLayout.tsx', files);
    const sizes = [...files].map((file) => gzipSync(readFileSync(`${folder}/${file}`)).length);
    return sizes.reduce((sum, size) => sum + size, 0) / 1024;
  },
);
