// Plays the levels of Turtle Knock as children do, and well: "npm run levels", or "npm run levels 1-7 2-3". It tells
// how often they win and which scores should give stars, and keeps a play that wins, for the test of the levels.
import './install.mjs';
import { execFileSync, fork } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';

const PROOFS = 'src/tarnwick/arcade/turtle_knock/solver/provedPlays.json';

if (process.argv[2] === '--player') {
  const { judgeLevel, levelsByName } = await import(process.argv[3]);
  process.on('message', (name) => process.send([name, judgeLevel(levelsByName.get(name))]));
} else {
  const { buildForNode } = await import('./buildForNode.mjs');
  const solver = await buildForNode('src/tarnwick/arcade/turtle_knock/solver/judge.ts', 'levels');
  const { levelsByName } = await import(solver);
  const wanted = process.argv.slice(2);
  const waiting = [...levelsByName.keys()].filter((name) => wanted.length === 0 || wanted.includes(name));
  const proofs = JSON.parse(readFileSync(PROOFS, 'utf8'));
  const percent = (share) => `${Math.round(share * 100)} %`.padStart(5);

  function tell(name, { childWins, goodWins, twoStar, threeStar, proof }) {
    const { idea, numShots } = levelsByName.get(name);
    const wins = `children win ${percent(childWins)}, good players ${percent(goodWins)}`;
    const stars = `stars at ${twoStar}, ${threeStar}`;
    console.log(
      `${name.padEnd(5)}${idea.padEnd(26)}${numShots} shots  ${wins}  ${stars}${proof ? '' : '  NOBODY WINS FOR SURE'}`,
    );
    if (proof) proofs[idea] = proof;
    else delete proofs[idea];
  }
  const judge = () =>
    new Promise((resolve, reject) => {
      const player = fork(fileURLToPath(import.meta.url), ['--player', solver]);
      const next = () => (waiting.length > 0 ? player.send(waiting.shift()) : player.disconnect());
      player.on('message', ([name, judgement]) => {
        tell(name, judgement);
        next();
      });
      player.on('exit', (code) => (code ? reject(new Error(`A player ended with ${code}`)) : resolve()));
      next();
    });
  await Promise.all(Array.from({ length: Math.max(1, availableParallelism() - 2) }, judge));
  const ideas = [...levelsByName.values()].map(({ idea }) => idea).filter((idea) => idea in proofs);
  writeFileSync(PROOFS, JSON.stringify(Object.fromEntries(ideas.map((idea) => [idea, proofs[idea]]))));
  const biome = 'node_modules/@biomejs/biome/bin/biome';
  execFileSync(process.execPath, [biome, 'format', '--write', PROOFS], { stdio: 'inherit' });
}
