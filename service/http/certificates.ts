import type { ServerResponse } from 'node:http';
import logo from '../../src/core_styles/icons/logo.svg?raw';
import { escaped } from '../identity/pages';
import { answerText } from '../request';
import type { Addresses } from '../school/content';
import type { Records } from '../school/records';
import type { Certificate } from '../school/state';

const kinds = {
  PARTICIPATION: { title: 'Participation Certificate', picture: 'participation' },
  LEADERBOARD: { title: 'Leaderboard Certificate', picture: 'leaderboard' },
};

const star = 'M12 1.5l3.1 6.9 7.4.8-5.5 5 1.6 7.4L12 17.8l-6.6 3.8L7 14.2l-5.5-5 7.4-.8z';

/**
 * One sheet of A4 on its side, measured in rem: a centimetre on paper, and less in a window that the sheet would not fit.
 * Few printers reach the outer 8 mm, where it stays white.
 */
export function certificatePage({ kind, name, points, date }: Certificate, asset: Addresses['asset']) {
  const { title, picture } = kinds[kind];
  const font = (file: string, range = '') =>
    `@font-face { font-family: 'Baloo 2'; font-weight: 800; src: url(${asset(`fonts/${file}.woff2`)}); ${range} }`;
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<link rel="icon" href="data:,">
<title>${title} - ${escaped(name)}</title>
<style>
${font('Baloo2-ExtraBold')}
${font('Baloo2-ExtraBold-Extended', 'unicode-range: U+0100-02BA, U+1E00-1E9F, U+1EF2-1EFF;')}
@page { size: A4 landscape; margin: 0; }
html { font-size: 1cm; }
@media screen { html { font-size: min(1cm, 100vw / 31.4, 100vh / 22.7); } }
* { box-sizing: border-box; margin: 0; }
body { background: #ebf7fb; color: #062c45; font: 800 0.85rem/1 'Baloo 2', Roboto, sans-serif;
  print-color-adjust: exact; -webkit-print-color-adjust: exact; }
main { position: relative; width: 29.7rem; height: 21rem; margin: 0.8rem auto; overflow: hidden; background: white; }
img { position: absolute; width: 100%; height: 100%; }
/* the picture shows the title in drawn letters */
h1 { position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); }
/* the card in the Vaveriza's paws */
section { position: absolute; left: 6.85rem; top: 13.65rem; display: flex; flex-direction: column; align-items: center;
  justify-content: flex-end; width: 16rem; height: 4.9rem; }
/* nine letters stand 29 mm high; longer names shrink until they fit on one line */
h2 { font-size: min(2.9rem, calc(25.8rem / ${[...name].length})); font-weight: 800; line-height: 3.1rem; white-space: nowrap; }
p { display: flex; align-items: center; gap: 0.4rem; height: 1.3rem; padding-bottom: 0.2rem; }
main > svg { position: absolute; right: 1.4rem; bottom: 1.1rem; height: 0.95rem; }
p svg { width: 0.6rem; margin-top: -0.15rem; fill: #ffc93c; stroke: #a8701c; stroke-width: 1.5; stroke-linejoin: round; }
@media print { body { background: none; } main { margin: 0; } }
</style>
</head>
<body>
<main>
<img src="${asset(`certificates/${picture}@2x.webp`)}" alt="">
<h1>${title}</h1>
<section>
<h2>${escaped(name)}</h2>
<p>${points} ${points === 1 ? 'point' : 'points'}<svg viewBox="0 0 24 24" aria-hidden="true"><path d="${star}"/></svg>${escaped(date)}</p>
</section>
${logo}
</main>
</body>
</html>`;
}

type Options = { certificates: Records<Certificate>; asset: Addresses['asset'] };

/** The sheets that teachers asked for. */
export const certificateHost =
  ({ certificates, asset }: Options) =>
  (response: ServerResponse, id: string) => {
    const certificate = certificates.get(id);
    if (!certificate) return answerText(response, 404, 'There is no such certificate.');
    return response
      .writeHead(200, {
        'content-type': 'text/html; charset=utf-8',
        'cache-control': 'private, no-cache',
        'referrer-policy': 'no-referrer',
      })
      .end(certificatePage(certificate, asset));
  };
