import { KEPT_ASSETS } from '#art/address';
import { type Adult, adults, fullName, SCHOOL, type Student, students } from '../seeds/people';
import { portrait } from './portrait';
import { scenery } from './scenery';

export const escaped = (text: string) => text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

const style = `
@font-face { font-family: Quicksand; font-weight: 700; src: url(${KEPT_ASSETS}fonts/Quicksand-Bold.otf); }
@font-face { font-family: Nunito; font-weight: 600; src: url(${KEPT_ASSETS}fonts/MuseoSansRounded500.otf); }
* { box-sizing: border-box; }
body { display: flow-root; margin: 0; min-height: 100vh; color: #062c45; font: 600 15px/1.35 Nunito, sans-serif;
  background: #7fcfe9; }
.scenery { position: fixed; inset: 0; width: 100%; height: 100%; z-index: -1; }
main { max-width: 1260px; margin: 0 auto; padding: 26px 24px 32px; }
h1, h2, strong { font-family: Quicksand, sans-serif; font-weight: 700; }
h1 { margin: 0; font-size: 34px; }
h2 { width: fit-content; margin: 20px 0 10px; padding: 2px 14px; font-size: 19px; background: #ffffffd9; border-radius: 16px; }
p { margin: 4px 0 0; font-size: 17px; }
.people { display: grid; grid-template-columns: repeat(4, 1fr); gap: 14px; }
button { display: flex; align-items: center; gap: 14px; padding: 12px 16px 12px 12px; text-align: left; cursor: pointer;
  font: inherit; color: inherit; background: #fff; border: 4px solid #fff; border-radius: 24px;
  box-shadow: 0 4px 0 #062c4526; transition: transform .12s, border-color .12s; }
button:hover, button:focus-visible { border-color: #0c9ce5; transform: translateY(-3px); outline: none; }
button:active { transform: translateY(1px); }
button svg { flex: none; width: 84px; height: 84px; }
strong { display: block; font-size: 19px; }
em { font-style: normal; color: #0077b3; }
.note { max-width: 520px; margin: 16vh auto; padding: 34px 40px; background: #fff; border-radius: 28px; text-align: center; }
.note p { text-wrap: balance; }
.note p + p { margin-top: 12px; }
.note a { display: inline-block; margin: 22px 5px 0; padding: 12px 24px; border-radius: 30px; background: #0077b3;
  color: #fff; font: 700 19px Quicksand, sans-serif; text-decoration: none; }
@media (max-width: 1180px) { .people { grid-template-columns: repeat(3, 1fr); } }
@media (max-width: 760px) { .people { grid-template-columns: 1fr; } }`;

export const page = (title: string, body: string) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width"><link rel="icon" href="data:,">
<title>${escaped(title)}</title><style>${style}</style></head><body>${scenery}${body}</body></html>`;

const roles = { teacher: 'Teacher', parent: 'Parent', admin: 'Administrator' };
const placeOf = (person: Student | Adult) =>
  person.kind === 'student' ? person.year.replace(/(\d)/, ' $1') : roles[person.kind];

const card = (person: Student | Adult) => `<button name="as" value="${escaped(person.account)}">
  ${portrait(person)}
  <span><strong>${escaped(fullName(person))}</strong><em>${escaped(placeOf(person))}</em><br>${escaped(person.shows ?? '')}</span>
</button>`;

const cards = (heading: string, list: (Student | Adult)[]) =>
  `<h2>${heading}</h2><div class="people">${list
    .filter(({ shows }) => shows)
    .map(card)
    .join('')}</div>`;

export const loginPage = (returnTo: string) =>
  page(
    'Sign in - Quorvel',
    `<main><h1>Who is playing today?</h1><p>Welcome to ${escaped(SCHOOL.name)}. Choose your name.</p>
    <form><input type="hidden" name="return_to" value="${escaped(returnTo)}">
    ${cards('Students', students)}${cards('Grown-ups', adults)}</form></main>`,
  );

export const logoutPage = (reason: string) =>
  page(
    'Signed out - Quorvel',
    `<main class="note"><h1>See you soon!</h1><p>${escaped(reason || 'You are signed out.')}</p>
    <a href="/">Sign in again</a></main>`,
  );

/** OpenID session frame: a page posts "client mark" and hears whether that session still stands. */
export const sessionFrame = (markCookie: string) => `<!doctype html><title>Session</title><script>
addEventListener('message', (event) => {
  if (event.origin !== location.origin) return;
  const mark = String(event.data).split(' ')[1];
  const stands = mark && document.cookie.split('; ').includes(${JSON.stringify(markCookie)} + '=' + mark);
  event.source?.postMessage(stands ? 'unchanged' : 'changed', event.origin);
});
</script>`;
