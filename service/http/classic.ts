import type { ServerResponse } from 'node:http';
import { page } from '../identity/pages';
import { recordUnder } from '../ids';
import { answerText } from '../request';

/** Stands in for the product's classic web application: each of its pages that ours lead to says which one it is. */
const titles: Record<string, string> = {
  '/app/': 'Classic Quorvel',
  '/principal_dashboard': 'Administrator',
  '/parent_admin/': 'Parent area',
  '/parent_admin/my_account': 'Account Settings',
};
/** Pages of the classic application that stand in the address's hash. */
const hashTitles = {
  '#!teachers/students/classes/new': 'Add a class',
  '#!teachers/students/import/': 'Add students',
  '#!teachers/students/manage': 'Students',
  '#!teachers/account_settings': 'Account Settings',
};

const link = (href: string, text: string) => `<a href="${href}">${text}</a>`;
const parentLinks = [
  link('/#/tx/reports/student_report', 'Reports'),
  link('/#/tx/teaching/missions', 'Missions'),
  link('/classic/logout', 'Log Out'),
].join(' ');

export function answerClassic(response: ServerResponse, path: string) {
  if (path === '/logout') return response.writeHead(302, { location: '/identity/logout' }).end();
  const title = recordUnder(titles, path);
  if (!title) return answerText(response, 404, 'There is no such page.');
  const body = `<main class="note"><h1>${title}</h1><p>This page belongs to the classic web application, which this school does without.</p>
    ${path === '/parent_admin/' ? parentLinks : link('/', 'Back')}</main>
    <script>const title = ${JSON.stringify(hashTitles)}[location.hash]; if (title) document.title = document.querySelector('h1').textContent = title;</script>`;
  return response
    .writeHead(200, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' })
    .end(page(`${title} - Quorvel`, body));
}
