/**
 * The sheet of the missions page in its two looks: in design pixels of the virtual screen, and in fixed pixels.
 * "28u" is 28 of them.
 */
import { PHONE_SIDEWAYS } from '../../core_styles/breakpoints';
import { designPixel, inUnits, maximumWidth } from '../../core_styles/ratioStyles';
import { block } from '../../core_styles/style';
import { defaultFonts } from '../../core_styles/theme';
import chestGround from './pictures/chestGround.svg';

const PALE = '#cdebfb';
const DONE = '#5bff40';
const DARK = 'rgb(6, 44, 69)';
const SIGN = '#0077b3';

const page = `
/* cards do not move aside when the list outgrows the window, and none hides under the bar while it has the focus */
#backgroundComponentSrc { scrollbar-gutter: stable both-edges; scroll-padding: 18vh 0 6vh; }
.MissionPage {
  display: grid; gap: 10u; align-content: start; margin: 0 auto; padding: var(--top) 0 50u;
  font-family: ${defaultFonts}; --shadow: 4px 0 19px 2px rgba(0, 0, 0, 0.39);
}
:where(.MissionPage) :where(h1, h2, h3, h4, p, ul, button) {
  margin: 0; padding: 0; border: 0; background: none; color: inherit; font: inherit; list-style: none;
}
:where(.MissionPage) :where(img, svg) { display: block; }
:where(.MissionPage) :where(button) { cursor: pointer; }
.SpokenText { position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); white-space: nowrap; }
.MissionNews { display: contents; }
.MissionPanel { display: grid; gap: 19u; }
.MissionCard, .TintedMissionCard {
  position: relative; overflow: hidden; border-radius: 8u; background: white; box-shadow: var(--shadow);
}
/* there may be many: those out of sight cost nothing */
.CompletedMission { background: rgb(228, 247, 255); content-visibility: auto; contain-intrinsic-height: auto 143u; }
.TintedMissionCard::after {
  content: ""; position: absolute; inset: 0; background: rgba(0, 0, 0, 0.5); pointer-events: none;
}
.TextButton {
  justify-self: end; padding: 10u 0; color: white; font: italic bold 20u Lato, Arial;
  @media (hover: hover) { &:hover { text-decoration: underline; } }
  &:focus-visible { outline: 3px solid white; outline-offset: 4px; border-radius: 4px; }
}
.MessagePanel {
  display: grid; place-content: center; justify-items: center; justify-self: center; gap: 16u; height: 300u; padding: 0 10u; border-radius: 8u;
  background: white; box-shadow: var(--shadow); color: black; font-size: 32u; text-align: center;
  & .Spinner { min-height: 90u; }
  & img { height: 180u; }
}
.MissionPage > .Spinner { height: 160u; }`;

/** Chest, title and badge stand above the pictures, titles and play buttons of the open card. */
const head = `
.MissionItem {
  display: grid; grid-template-columns: 100u 1fr 142u; align-items: center; width: 100%;
  padding-left: 57u; text-align: left;
  @media (hover: hover) { &:hover { background: rgba(59, 157, 226, 0.1); } }
  &:focus-visible { outline: 6u solid ${DARK}; outline-offset: -6u; border-radius: 8u; }
}
.ChestPanel {
  display: grid; place-items: center; width: 93u; height: 89u; margin: auto;
  background: url("${chestGround}") center / cover no-repeat;
  & img { height: 77u; }
}
.MissionDescription { display: flex; flex-direction: column; min-width: 0; padding: 35u 0 36u 11u; }
.MissionTitle { color: ${DARK}; font-weight: bold; font-size: 28u; line-height: 34u; overflow-wrap: anywhere; }
.MissionStrand { display: flex; flex-wrap: wrap; align-items: center; min-height: 38u; color: ${SIGN}; }
.subtitleSvgIcon { flex: none; width: 40u; height: 40u; padding: 4u 8u 4u 0; fill: ${SIGN}; }
.MissionStrandText { margin-right: 16u; font-weight: bold; font-size: 16u; letter-spacing: 1u; text-transform: uppercase; }
.MissionTeacher {
  display: flex; align-items: center; gap: 5u; height: 30u; margin-right: 16u; padding: 0 16u; border-radius: 15u;
  background: ${SIGN}; color: white; font-weight: 500; font-size: 16u;
  & svg { height: 20u; fill: white; }
}
/* the ring tells how far: pale, half green, green */
.ProgressIcon {
  position: relative; display: grid; place-items: center; align-self: start; width: 90u; height: 90u;
  margin: 26u 0 0 15u; border-radius: 50%; background: ${PALE};
  color: #7fcfe9; font: italic bold 17u/1.1 Lato, Arial; text-align: center;
  &::before { content: ""; position: absolute; inset: 7u; border-radius: 50%; background: ${DARK}; }
  & > :not(.SpokenText) { position: relative; }
  & img { width: 41u; }
}
.ProgressIcon.half { background: linear-gradient(90deg, ${PALE} 50%, ${DONE} 50%); }
.ProgressIcon.full { background: ${DONE}; }`;

const activities = `
.ActivityPanel { display: grid; gap: 36u; padding: 0 24u 36u; }
@keyframes missionOpens { from { opacity: 0; transform: translateY(-12px); } }
@media (prefers-reduced-motion: no-preference) { .ActivityPanel { animation: missionOpens 0.2s ease-out; } }
.ActivityGroupPanel { position: relative; padding-left: 20u; }
.Learn { --mode: rgb(132, 207, 204); --light: rgb(214, 240, 248); }
.Practice { --mode: rgb(153, 217, 246); --light: rgb(217, 242, 255); }
.Test { --mode: rgb(154, 166, 202); --light: rgb(208, 219, 252); }
/* a dark spine, on which the pale colours of the modes can be read; Safari does not stretch upright text in a grid */
.ActivityGroupText {
  position: absolute; inset: 0 auto 0 0; width: 20u; display: grid; place-items: center; border-radius: 0 10u 10u 0; background: ${DARK}; color: var(--mode);
  writing-mode: vertical-rl; rotate: 180deg; font-weight: bold; font-size: 16u; line-height: 1;
}
.ActivityGroupList { display: grid; gap: 2u; }
.ActivityItem {
  display: grid; grid-template-columns: 124u 1fr 90u 118u; align-items: center; min-height: 111u; border-radius: 10u;
  background: linear-gradient(90deg, var(--mode), var(--light));
  & > img { width: 80u; height: 80u; margin-left: 23u; }
}
.ActivityItemText { color: ${DARK}; font-weight: 500; font-size: 24u; line-height: 1.2; }
.ActivityItemStatus {
  display: grid; place-items: center; align-self: stretch; background: rgba(255, 255, 255, 0.2); color: ${SIGN};
  font-weight: bold; font-size: 24u;
}
.ActivityItemPlay {
  width: 77u; height: 77u; margin-left: 22u; border-radius: 50%; --disc: #0c9ce5;
  & svg { width: 100%; height: 100%; filter: drop-shadow(0 1px 2px rgba(6, 44, 69, 0.35)); }
  @media (hover: hover) { &:hover { --disc: rgb(11, 127, 186); } }
  &:focus-visible { outline: 4u solid ${DARK}; outline-offset: 2u; }
}
/* a phone held upright */
@media (max-width: 600px) {
  .MissionItem { grid-template-columns: 93u 1fr 112u; padding-left: 12u; }
  .ActivityPanel { padding: 0 12u 24u; }
  .ActivityItem { grid-template-columns: 98u 1fr 62u 96u; & > img { margin-left: 8u; } }
  .ActivityItemPlay { margin-left: 10u; }
}`;

const sheet = inUnits(page + head + activities);

/** On a phone a design pixel is too small to read: the cards take a bigger one, the frame above keeps its own. */
export const ratioLook = block(
  'missionsRatio',
  () => `
  .MissionPage {
    --screen: ${designPixel}; --unit: max(var(--screen), 0.75px); --top: calc(177 * var(--screen));
    width: calc(${maximumWidth - 38} * var(--unit)); max-width: min(100%, calc(100vw - 38 * var(--screen)));
  }
  ${sheet}
  .MessagePanel { width: min(1024 * var(--unit), 100%); min-width: min(600px, 100%); }`,
);

export const fixedLook = block(
  'missionsFixed',
  () => `
  .MissionPage { --unit: 1px; --top: 177px; width: 80vw; }
  ${PHONE_SIDEWAYS} { .MissionPage { --top: 92px; } }
  ${sheet}
  .MessagePanel { width: 80vw; min-width: 600px; }
  .CompletedMission .ChestPanel { background: none; }
  .CompletedMission .ActivityItem { grid-template-columns: 124px auto 118px; }`,
);
export type Look = typeof ratioLook;
