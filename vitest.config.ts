import { availableParallelism } from 'node:os';
import react from '@vitejs/plugin-react';
import { playwright } from '@vitest/browser-playwright';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import type { TestModule } from 'vitest/node';
import { findTestBrowser } from './scripts/testBrowser.mjs';

const { name, executablePath } = findTestBrowser();
const browser = {
  enabled: true,
  headless: true,
  screenshotFailures: false,
  provider: playwright({ launchOptions: { executablePath } }),
  instances: [{ browser: name, viewport: { width: 1280, height: 768 } }],
};

/** Tests need no service for what the workshop made. */
const servedArt: Plugin = {
  name: 'served-art',
  configureServer({ middlewares }) {
    middlewares.use((request, _response, next) => {
      request.url = request.url?.replace(/^(\/kept\/[^/]+)?\/assets\//, '/build/art/');
      next();
    });
  },
};

const statesOf = (file: TestModule) => {
  const states: string[] = [...file.children.allTests()].map((test) => test.result().state);
  // A file may fail before or beside its tests.
  return file.ok() || states.includes('failed') ? states : [...states, 'failed'];
};

/** A last line that any script can read: "12 passed, 0 failed". */
const count = {
  onTestRunEnd(files: readonly TestModule[], errorsOutside: readonly unknown[]) {
    const states = files.flatMap(statesOf);
    const number = (state: string) => states.filter((each) => each === state).length;
    console.log(`${number('passed')} passed, ${number('failed') + errorsOutside.length} failed`);
  },
};

/** A flow mostly waits for its page, and keeps one core busy. */
const flowsAtOnce = Math.max(1, Math.floor(availableParallelism() / 2));

export default defineConfig({
  plugins: [react(), servedArt],
  optimizeDeps: {
    force: true, // else the first run after a new import has two Reacts
    // What is found only while tests run reloads their page, and the run never ends.
    entries: ['src/main.ts', '**/*.browser.test.{ts,tsx}'],
  },
  test: {
    reporters: ['default', count],
    testTimeout: 240_000, // for busy machines: a test that holds never takes so long on a quiet one
    hookTimeout: 240_000,
    projects: [
      {
        extends: true,
        test: {
          name: 'node',
          include: ['**/*.test.ts'],
          exclude: ['**/*.browser.test.*', 'tests/**', '**/node_modules/**', 'build/**'],
          server: { deps: { inline: [/graphql/] } }, // else there are two of its schema classes
        },
      },
      {
        extends: true,
        test: {
          name: 'flows',
          include: ['tests/*.test.ts'],
          exclude: ['**/*.browser.test.*'],
          globalSetup: 'tests/setup.ts',
          // Last, and only a few at once: pages that starve each other of time prove nothing.
          sequence: { groupOrder: 1 },
          maxWorkers: flowsAtOnce,
          isolate: false,
          maxConcurrency: 3,
          server: { deps: { inline: [/graphql/] } },
        },
      },
      {
        extends: true,
        test: {
          name: 'page',
          include: ['**/*.browser.test.{ts,tsx}'],
          setupFiles: 'tests/singleClicks.ts',
          browser,
        },
      },
    ],
  },
});
