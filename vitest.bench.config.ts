import { defineConfig } from 'vitest/config';
import type { TestCase } from 'vitest/node';
import tests from './vitest.config.ts';

const number = (value: number) => Number(value.toPrecision(3)).toLocaleString('en');

const report = {
  onTestCaseResult(test: TestCase) {
    const { state, errors } = test.result();
    const { value, of, budget, unit } = test.meta().measured ?? {};
    const figures =
      value === undefined || budget === undefined
        ? errors?.[0]?.message
        : `${number(value)} of at most ${number(budget)} ${unit}${of ? ` (${of})` : ''}`;
    console.log(`${state === 'passed' ? 'ok  ' : 'OVER'} ${test.name}: ${figures}`);
  },
};

const toBench = (pattern: string) => pattern.replace('.test.', '.bench.');

/** The projects of the tests, with the benchmarks in place of the tests, one file after the other. */
const projects = (tests.test?.projects ?? []).map((project) => {
  if (typeof project !== 'object' || !('test' in project)) return project;
  const { include = [], exclude = [], ...test } = project.test ?? {};
  return {
    ...project,
    test: { ...test, include: include.map(toBench), exclude: exclude.map(toBench), testTimeout: 300_000 },
  };
});

export default defineConfig({
  ...tests,
  test: { ...tests.test, projects, reporters: [report], fileParallelism: false },
});
