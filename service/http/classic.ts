import type { ServerResponse } from 'node:http';
import { page } from '../identity/pages';
import { recordUnder } from '../ids';
import { answerText } from '../request';

const link = (href: string, text: string) => `<a href="${href}">${text}</a>`;
const back = link('/', 'Back');

/** Where a parent's day begins. */
const forParents = `<p>Reports tell how your child is doing. Missions are there to choose what comes next.</p>
    ${link('/#/tx/reports/student_report', 'Reports')}
    ${link('/#/tx/teaching/missions', 'Missions')}
    ${link('/classic/logout', 'Log Out')}`;
const says = (...sentences: string[]) => sentences.map((sentence) => `<p>${sentence}</p>`).join('') + back;

/** Stand in for the places outside the client that it leads to: the classic application, help, stores of phone apps. */
const pages: Record<string, [title: string, body: string]> = {
  '/parent_admin/': ['Parent area', forParents],
  '/help/s/': [
    'Help',
    says(
      'Who needs you? Look for the red figures on your home page.',
      'To give a mission, choose a year under Teaching, open a mission, tick your students and press Assign.',
      'To teach your own words, write them down under Custom Word Lists.',
    ),
  ],
  '/help/s/contactsupport': [
    'Contact Us',
    says('Whoever looks after this machine looks after your school too.'),
  ],
  '/help/s/article/word-lists': [
    'Requested words',
    says(
      'They are written down for whoever looks after this school. Until then your list does without them.',
    ),
  ],
  '/help/s/article/turn-on-webgl': [
    'Turn on WebGL',
    says("Switch on graphics acceleration in your browser's settings, then start the browser again."),
  ],
  '/phone_app': [
    'QV Classic',
    says('QV Classic is an app for phones. This school has not set it up: ask your teacher about it.'),
  ],
  '/hexlark': [
    'Hexlark',
    says('Hexlark is a word game for phones. This school has not set it up: ask your teacher about it.'),
  ],
};

export function answerClassic(response: ServerResponse, path: string) {
  if (path === '/logout') return response.writeHead(302, { location: '/identity/logout' }).end();
  const [title, text] = recordUnder(pages, path) ?? [];
  if (!title) return answerText(response, 404, 'There is no such page.');
  const body = `<main class="note"><h1>${title}</h1>${text}</main>`;
  return response
    .writeHead(200, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' })
    .end(page(`${title} - Quorvel`, body));
}
