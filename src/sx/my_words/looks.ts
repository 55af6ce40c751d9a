/** The sheet of the student's word lists, in design pixels of the virtual screen: "28u" is 28 of them. */
import { PHONE_SIDEWAYS } from '../../core_styles/breakpoints';
import { designPixel, inUnits } from '../../core_styles/ratioStyles';
import { block } from '../../core_styles/style';
import { defaultFonts } from '../../core_styles/theme';
import { ASSETS_URL } from '../../settings';

const layoutFonts = "'museo-sans-rounded', sans-serif";
const folderColor = '#fbe9c4';
const listItemColor = '#fcf1dc';
const edgeColor = '#e9d5a6';
const listTitleColor = '#3b4c90';
const newListColor = '#089de5';
const primaryHoverColor = '#3375b0';
const pillColor = '#0077b3'; // white words can be read on it
const pillHoverColor = '#005f91';
const disabledColor = '#adadad';
const inputTextLightColor = '#666666';

/** A folder 1024 wide that ends 20 above the lower edge. On a phone a design pixel is too small to read. */
const page = `
@font-face {
  font-family: 'museo-sans-rounded'; font-display: swap; src: url(${ASSETS_URL}fonts/MuseoSansRounded500.otf);
}
.MyWords {
  --screen: ${designPixel}; --unit: max(var(--screen), 0.72px); --above: calc(81 * var(--screen));
  display: grid; justify-content: center; padding-top: var(--above);
  color: #2b2b33; font: 500 18u/1.3 ${defaultFonts};
}
.MyWords.Layout { --above: calc(117 * var(--screen)); }
.MyWords.Layout.isUnderHighBar { --above: max(136px, 117 * var(--screen)); }
.MyWords :where(h1, h2, p, ul, ol, button, input) {
  margin: 0; padding: 0; border: 0; background: none; color: inherit; font: inherit; list-style: none;
}
.MyWords :where(button) { cursor: pointer; }
.MyWords :where(button:disabled) { cursor: default; }
.MyWords :where(:focus-visible) { outline: 3px solid #062c45; outline-offset: 3px; }
.MyWords .Sign { display: block; width: 1em; height: 1em; }
.MyWords .SpokenText { position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); }
.Folder, .FolderNoTabs {
  display: grid; width: min(1024u, 100vw); overflow: hidden; border-radius: 40u; --free: calc(100vh - var(--above) - 20 * var(--screen));
}
.FolderNoTabs { grid-template-rows: 99u minmax(0, 1fr); height: min(667u, var(--free)); background: ${folderColor}; }
.Folder { grid-template-rows: 46u minmax(0, 1fr); height: min(631u, var(--free)); }

@supports (height: 1dvh) { /* a phone's address bar would hide the last row */
  .Folder, .FolderNoTabs { --free: calc(100dvh - var(--above) - 20 * var(--screen)); }
}

/* a thick bar that small hands can drag */
.Scrolling { overflow: hidden auto; overscroll-behavior: contain; }
.Scrolling::-webkit-scrollbar { width: calc(25 * var(--unit) + 10px); }
.Scrolling::-webkit-scrollbar-track, .Scrolling::-webkit-scrollbar-thumb {
  border: 0 solid transparent; border-right-width: 10px; background: #ccdbcd padding-box;
  border-radius: 15u calc(15 * var(--unit) + 10px) calc(15 * var(--unit) + 10px) 15u / 15u;
}
.Scrolling::-webkit-scrollbar-thumb { background-color: #009ae8; }
.Scrolling::-webkit-scrollbar-track { margin: 12u 0 32u; }`;

const buttons = `
.NavButton {
  position: relative; display: grid; place-items: center; width: 40u; height: 40u; border-radius: 50%;
  background: ${newListColor}; color: white; font-size: 24u;
  &::after { content: ''; position: absolute; inset: min(-6u, calc((100% - 44px) / 2)); } /* room for a finger */
  &:hover { background: ${primaryHoverColor}; }
  &:disabled { background: ${disabledColor}; }
}
.SecondaryNavButton {
  border: 4u solid; background: none; color: ${newListColor}; font-size: 20u;
  &:hover { background: none; color: ${primaryHoverColor}; }
}
.AddNavButton {
  justify-self: end; margin-right: 20u; background: white; color: ${newListColor}; font-size: 38u;
  &:hover { background: white; color: ${primaryHoverColor}; }
  /* the sentence below asks for it by name */
  & b { position: absolute; right: calc(100% + 12 * var(--unit)); color: ${listTitleColor}; font-size: 20u; white-space: nowrap; }
}
.PageNavButton { width: 50u; height: 50u; font-size: 30u; }
.PillButton {
  width: 132u; height: 45u; border: 4u solid white; border-radius: 22u; background: ${pillColor}; color: white;
  font: 700 18u ${defaultFonts};
  &:hover { background: ${pillHoverColor}; }
  &:disabled { border-color: ${disabledColor}; background: ${disabledColor}; }
}
.WordButton {
  display: grid; place-items: center; width: 44u; height: 44u; border-radius: 50%; color: #0c9ce5; font-size: 22u;
  &:hover { color: ${primaryHoverColor}; }
}
.DeleteButton { color: #ff7266; &:hover { color: #ff0000; } }`;

const fields = `
.TextInput {
  width: 341u; height: 55u; padding: 0 22u; border-radius: 10u; background: white; color: black;
  font: 500 max(16px, 20u) ${layoutFonts}; /* for a field with smaller letters phones enlarge the whole page */
  &::placeholder { color: ${inputTextLightColor}; font-style: italic; opacity: 1; }
  &:focus-visible { outline: 3px solid ${newListColor}; outline-offset: 0; }
  &:disabled { background: #f2ead9; }
}
.SmallTextInput { width: 252u; height: 45u; padding: 0 16u; font-size: max(16px, 16u); }
.SearchInput {
  display: flex; align-items: center; width: 100%; height: 55u; padding-right: 12u; border-radius: 10u;
  background: white; color: #0c9ce5; font-size: 30u;
  & .TextInput { flex: 1; width: 0; height: 100%; outline: 0; }
  &:focus-within { outline: 3px solid ${newListColor}; }
}
.InstructionText { color: #595959; font-size: 16u; font-style: italic; }
.ErrorText { color: #c40000; font-weight: 700; font-size: 16u; font-style: italic; text-align: center; }`;

/** All lists, under the student's bar. */
const index = `
.TabSelected {
  justify-self: start; min-width: 176u; height: 47u; padding: 0 24u; border-radius: 40u 40u 0 0; background: ${folderColor};
  font-weight: 700; font-size: 17u; line-height: 48u; text-align: center;
}
.FolderContent {
  display: grid; grid-template-rows: 92u minmax(0, 1fr) 80u; border-radius: 0 40u 0 0; background: ${folderColor};
}
.ListHeader {
  display: grid; grid-template-columns: 1fr 1fr 1fr; align-items: center; justify-items: center; padding: 0 30u;
}
.ListsCount { font-size: 16u; font-style: italic; }
.ListsCount .Spinner { min-height: 0; height: 40u; }
.Lists {
  display: grid; grid-template: repeat(3, minmax(96u, 1fr)) / 1fr 1fr; gap: 20u 30u; padding: 0 33u 4u;
}
.ListItem {
  display: flex; align-items: center; justify-content: space-between; gap: 16u; width: 100%; height: 100%;
  padding: 0 26u 0 29u; border-radius: 30u; background: ${listItemColor}; box-shadow: 0 3u 0 ${edgeColor}; text-align: left;
  &:hover { background: #fff8ea; }
}
.OpenPlace { border: 2px dashed #e3cc98; border-radius: 30u; }
.ListItemTitle {
  display: -webkit-box; overflow: hidden; color: ${listTitleColor}; font-weight: 700; font-size: 22u; line-height: 1.25;
  overflow-wrap: anywhere; -webkit-box-orient: vertical; -webkit-line-clamp: 2;
}
.WordListPlayButton {
  display: grid; flex: none; place-items: center; width: 110u; height: 40u; border-radius: 22u; background: ${newListColor};
  color: white; font-size: 26u;
}
.PageNavPanel { display: grid; grid-template-columns: 1fr 1fr 1fr; place-items: center; }
.EmptyList { grid-row: 2 / 4; display: grid; place-content: center; }
.FullPageListItem {
  grid-row: 2 / 4; display: grid; grid-template-columns: 1fr 1fr; align-items: center; min-height: 0; margin: 0 30u 30u;
  border-radius: 30u; background: ${listItemColor};
  & img { justify-self: end; height: 360u; max-height: 100%; margin-right: 20u; }
  & h2 { max-width: 340u; color: ${listTitleColor}; font-weight: 700; font-size: 40u; line-height: 1.2; }
  & p { max-width: 300u; margin-top: 20u; color: #333; font-size: 24u; line-height: 1.35; }
}
/* all lists of a page are seen, for nothing there shows that more could be scrolled to */
${PHONE_SIDEWAYS} {
  .FolderContent { grid-template-rows: 70u minmax(0, 1fr) 60u; }
  .Lists { grid-template-rows: repeat(3, minmax(60u, 1fr)); row-gap: 10u; }
}
/* a tablet held upright shows all games and words of a list; where words are typed, its keyboard has the room */
@media (orientation: portrait) and (min-width: 521px) {
  .FolderNoTabs:not(:has(input)) { height: auto; min-height: min(667u, var(--free)); max-height: var(--free); }
}
/* a phone held upright: beside each other, lists and games have no room for their names */
@media (max-width: 520px) {
  .MyWords.Layout { --above: calc(205 * var(--screen)); }
  .Folder, .FolderNoTabs { height: var(--free); }
  .ListHeader { grid-template-columns: 1fr auto auto; gap: 16u; }
  .AddNavButton:has(b) { margin-left: 80u; }
  .Lists { grid-template: repeat(6, minmax(72u, 1fr)) / 1fr; row-gap: 14u; }
  .FullPageListItem {
    grid-template-columns: 1fr; align-content: center; justify-items: center; text-align: center;
    & img { justify-self: center; max-height: none; margin: 0 0 20u; }
    & p { margin-inline: auto; }
  }
  .MyWords .Activities { grid-template-columns: 1fr; }
  .MyWords .OpenLines img { right: 50%; transform: translateX(50%); }
}`;

/** One list: its games and words, or its editor. */
const list = `
.ActivityHeader {
  display: grid; grid-template: 56u 43u / 1fr minmax(0, auto) 1fr; column-gap: 20u; padding: 0 40u;
  background: ${listItemColor};
  & > .NavButton { grid-row: 1 / 3; align-self: center; justify-self: start; }
  & h1 {
    grid-area: 1 / 2; align-self: end; overflow: hidden; font-weight: 700; font-size: 25u; line-height: 1.3; text-align: center;
    text-overflow: ellipsis; white-space: nowrap;
  }
}
.EditWordListHeader { grid-template-rows: 99u; align-items: center; }
.RightNavButtons { grid-area: 1 / 3 / 3; display: flex; align-self: center; justify-self: end; gap: 20u; }
.ActivityHeaderTabs { grid-area: 2 / 2; display: flex; justify-content: center; gap: 52u; }
.ActivityHeaderTab {
  position: relative; padding: 0 4u; border-bottom: 5px solid transparent; color: #00649b; font-weight: 700; font-size: 16u;
  text-transform: uppercase;
  &[aria-selected='true'] { border-color: #0c9ce5; }
  &::after { content: ''; position: absolute; inset: -14px -14px -5px; }
  &:focus-visible { outline: none; }
  &:focus-visible::after { inset: 3px -8px -5px; outline: 3px solid #062c45; }
}
.Activities {
  display: grid; grid-template-columns: 1fr 1fr; grid-auto-rows: 150u; gap: 20u 30u; padding: 28u 0 28u 33u;
  margin-right: 24u;
}
.ActivityItem {
  display: grid; grid-template-columns: 105u 1fr; gap: 20u; align-items: center; width: 100%; height: 100%;
  padding: 0 26u 0 29u; border-radius: 30u; background: ${listItemColor}; box-shadow: 0 3u 0 ${edgeColor}; color: ${listTitleColor};
  font-weight: 700; font-size: 21u; line-height: 1.25; text-align: left; scroll-margin: 12u;
  & img { box-sizing: border-box; width: 100%; border: 5u solid white; border-radius: 50%; }
  &:hover { background: #fff8ea; }
}
@media (prefers-reduced-motion: no-preference) {
  .ActivityItem { transition: transform 150ms; &:hover { transform: translateY(-2px); } }
}
.WordsContent { padding: 24u 0; }
.WordList { display: grid; align-content: start; gap: 14u; padding-left: 20u; }
.WordListNumberedItem {
  display: grid; grid-template-columns: 40u 44u 220u 1fr 80u; gap: 10u; align-items: center; justify-items: center;
  & > b { font-weight: 700; }
  & > p { justify-self: start; }
}
.WordListItemWord {
  box-sizing: border-box; display: flex; align-items: center; width: 220u; min-height: 42u; padding: 0 20u; border-radius: 21u;
  background: ${listItemColor}; font-weight: 700; overflow-wrap: anywhere;
}
.OpenLines {
  display: grid; gap: 14u; padding-left: 20u; color: #b59a5c;
  & .Sign { opacity: 0.45; font-size: 22u; }
  & .WordListItemWord { border: 2px dashed #d9c08a; background: none; }
  & img { position: absolute; right: 120u; bottom: 0; height: min(270u, 94%); }
}
.WordList:not(:empty) + .OpenLines { margin-top: 14u; }
.WordListContent { display: grid; grid-template-rows: 140u minmax(0, 1fr) 120u; min-height: 0; }
.WordListContent .Scrolling {
  position: relative; scrollbar-gutter: stable; padding: 12u 0 calc(12u + var(--covered, 0px)); border: solid ${edgeColor}; border-width: 2u 0;
  scroll-padding-bottom: var(--covered, 0px);
  &::-webkit-scrollbar-track { margin: 8u 0; }
}
.WordListTopPanel, .WordListBottomPanel { display: grid; grid-template-rows: 40u 45u 55u; place-items: center; }
.WordListBottomPanel { grid-template-rows: minmax(40u, auto) 45u; align-content: center; gap: 4u; }
.WordListAddWordPanel { display: grid; grid-template-columns: 252u 132u; gap: 9u; }
/* the words have what room there is */
${PHONE_SIDEWAYS} {
  .Activities { grid-auto-rows: 116u; gap: 14u 30u; padding-block: 16u; } /* the third row, cut off, says that there is more */
  .WordListContent { grid-template-rows: auto minmax(0, 1fr) auto; }
  .WordListTopPanel { grid-template-rows: minmax(6u, auto) 45u 30u; row-gap: 4px; }
  .WordListBottomPanel { grid-template-rows: auto 45u; padding: 8u 0; }
  :is(.WordButton, .PillButton) { position: relative; &::after { content: ''; position: absolute; inset: -6px; } }
}
/* a phone held upright: a sentence stands below its word */
@media (max-width: 520px) {
  .WordListNumberedItem {
    grid-template-columns: 40u 44u 1fr 60u; row-gap: 4u;
    & > p { grid-area: 2 / 3 / 3 / 5; padding: 0 20u; }
  }
  .WordListItemWord { width: 100%; }
}`;

const popup = `
.ExitConfirmation { display: grid; place-items: center; background: rgb(0 0 0 / 0.4); color: black; }
.ExitConfirmation::backdrop { background: none; }
.ExitConfirmationPanel {
  display: grid; grid-template-rows: 40u 70u 30u 90u; align-items: end; justify-items: center; width: 450u; height: 274u;
  border-radius: 30u; background: white; font-size: 18u;
  & > .WordButton { justify-self: end; margin-right: 18u; }
  & h2 { color: ${listTitleColor}; font-weight: 700; font-size: 22u; }
}
.PopupButtonPanel {
  display: grid; grid-template-columns: 1fr 1fr; gap: 10u;
  & .PillButton { width: 100u; border: 0; }
}
.SecondaryPopupPillButton { background: ${disabledColor}; color: #1d1d1d; &:hover { color: white; } }`;

const sheet = inUnits([page, buttons, fields, index, list, popup].join('\n'));
export const myWordsLook = block('myWords', () => sheet);
