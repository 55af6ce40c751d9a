/** The bookcase and the open book. Sizes are shares of the window's height, or half of them when it stands upright. */
import { PHONE_SIDEWAYS } from '../../core_styles/breakpoints';
import { dims } from '../../core_styles/ratioStyles';
import { block } from '../../core_styles/style';
import { pagesStyle } from '../../exercises/books';

const h = (share: number) => `calc(${share} * var(--h))`;

export const libraryStyle = block(
  'library',
  () => `${pagesStyle}
  .Library, .HeaderDropdown, .BookViewer, .Library-loading {
    --h: 1vh; --u: min(calc(100vw / ${dims.width}), calc(100vh / ${dims.height})); --ink: #062c45; --blue: #0c9ce5; --press: #0077b3; --wood: #a9714b; --wood-light: #c48a60; --wood-dark: #7d4f37;
    --back: #f0dcb4; font-family: Quicksand, Lato, Arial; font-weight: 700; color: var(--ink);
  }
  @media (orientation: portrait) { .Library, .HeaderDropdown, .BookViewer { --h: 0.5vh; } }
  .Library-hiddenText { position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); }
  .Library-loading { display: grid; place-content: center; position: fixed; inset: 0; }
  :is(.Library, .HeaderDropdown, .BookViewer) button { margin: 0; padding: 0; border: 0; color: inherit; font: inherit; cursor: pointer; }

  .BookViewer .ExerciseIcon { display: block; flex: none; width: 1em; height: 1em; }

  .HeaderDropdown {
    position: absolute; z-index: 25; top: calc(108 * var(--u)); left: 0; right: 0; display: grid; justify-items: center; margin: ${h(4)};
    font-size: ${h(3.6)}; pointer-events: none;
  }
  .HeaderDropdown > * { pointer-events: auto; }
  ${PHONE_SIDEWAYS} { .HeaderDropdown { top: calc(162 * var(--u) - 5vh); font-size: 5vh; } }
  @media (max-width: 520px) { .HeaderDropdown { top: calc(216 * var(--u) - ${h(3)}); } }
  .HeaderDropdown .LevelButton {
    position: relative; display: flex; align-items: center; gap: 0.6em; padding: 0.32em 0.8em 0.36em 1em; border: ${h(0.5)} solid white;
    border-radius: 2em; color: white; background: var(--press); line-height: 1.2; box-shadow: 0 0.4vh 1.4vh rgb(59 26 74 / 0.3);
  }
  .LevelButton::before { content: ''; position: absolute; inset: -4px; } /* room for a finger on a phone */
  .LevelButton svg { width: 0.7em; fill: none; stroke: currentColor; stroke-width: 18; stroke-linecap: round; stroke-linejoin: round; }
  .LevelButton[aria-expanded='true'] svg { rotate: 180deg; }
  .HeaderDropdown .LevelButton:hover { background: #00669a; }
  .LevelButton, .BookThumb button { scroll-margin: calc(130 * var(--u)) 0 ${h(3)}; } /* clear of the bar that lies over the page */
  .LevelButton:focus-visible { outline: 4px solid var(--ink); outline-offset: 2px; }
  .Levels {
    min-width: 7.4em; max-height: 60vh; margin-top: 0.3em; overflow: auto; border-radius: 0.7em; background: white;
    box-shadow: 0 0.6vh 2.4vh rgb(59 26 74 / 0.4);
  }
  .Levels > div { padding: 0.35em 1em; line-height: 1.3; cursor: pointer; }
  @media (pointer: coarse) { .Levels > div { padding: 0.55em 1em; } }
  .Levels > [aria-selected='true'] { background: #eee; }
  .Levels > .isActive:not([aria-selected='true']) { background: #cdebfb; }
  .Levels > [aria-selected='true'] { cursor: default; }

  .Library { display: grid; justify-content: center; }
  .BookGrid {
    position: relative; display: grid; grid-template-columns: repeat(2, ${h(44)}); grid-auto-rows: ${h(44)}; gap: ${h(4)};
    place-items: center; min-height: ${h(44)}; margin: ${h(16)} 0 ${h(10)}; padding: 0; list-style: none;
  }
  .BookGrid::before {
    content: ''; position: absolute; z-index: 0; inset: ${h(-2)} ${h(-2)} ${h(-1)}; border: solid var(--wood);
    border-width: ${h(2)} ${h(1.6)} 0; border-radius: ${h(2.4)} ${h(2.4)} ${h(1)} ${h(1)};
    box-shadow: 0 ${h(1)} ${h(3)} rgb(59 26 74 / 0.28);
    background: repeating-linear-gradient(
      var(--back) 0 ${h(42)}, var(--wood-light) 0 ${h(42.6)}, var(--wood) 0 ${h(44.4)}, var(--wood-dark) 0 ${h(45)},
      #d9bf92 0 ${h(46.4)}, var(--back) 0 ${h(48)}) padding-box;
  }
  .BookThumb { position: relative; }
  .BookThumb:only-child { grid-column: 1 / -1; }
  .BookThumb button {
    position: relative; display: block; border-radius: ${h(0.6)}; background: none; transform-origin: bottom; transition: transform 150ms;
  }
  .BookThumbnail {
    display: grid; place-content: center; height: ${h(40)}; min-width: ${h(30)}; border-radius: ${h(0.6)};
    background: var(--blue); color: white; font-size: ${h(3.2)}; box-shadow: ${h(0.5)} 0 ${h(1.4)} rgb(59 26 74 / 0.45);
  }
  span.BookThumbnail { width: ${h(30)}; padding: ${h(2)}; }
  .BookLevel {
    position: absolute; right: 0; bottom: 0; display: grid; place-items: center; width: ${h(12)}; height: ${h(6)};
    border-radius: ${h(2)} 0 ${h(0.6)} 0; color: white; background: var(--blue); font-size: ${h(2.6)};
  }
  .BookThumb button:hover { transform: scale(1.03); }
  .BookThumb button:focus-visible { outline: ${h(0.8)} solid var(--press); outline-offset: ${h(0.3)}; }
  @media (prefers-reduced-motion: reduce) { .BookThumb button { transition: none; } }

  .BookViewer {
    position: fixed; z-index: 30; inset: 0; display: grid; grid-template: 1fr / 1fr auto 1fr; place-items: center; overflow: auto;
  }
  .BookViewer :focus-visible { outline: 4px solid white; outline-offset: 3px; }
  .BookViewer .BackButton {
    position: fixed; z-index: 200; left: 1vh; top: 1vh; display: flex; align-items: center; justify-content: center; gap: 1vh;
    width: 16.5vh; height: 5.4vh; border-radius: 2.7vh; color: var(--blue); background: white; font-size: 4vh;
    box-shadow: 0 0.4vh 1.4vh rgb(0 0 0 / 0.4); --cut: white;
  }
  .BookViewer-page { grid-area: 1 / 2; }
  ${PHONE_SIDEWAYS} { .BookViewer-page { max-height: 100vh; max-height: 100dvh; overflow: hidden auto; } }
  .BookViewer .ArrowButton {
    grid-row: 1; display: grid; place-items: center; width: 11vh; height: 11vh; border-radius: 50%; color: var(--blue);
    background: white; font-size: 6vh; box-shadow: 0 0.4vh 1.4vh rgb(0 0 0 / 0.4);
  }
  .BookViewer .LeftArrowButton { grid-column: 1; justify-self: end; margin-right: 1vh; }
  .BookViewer .RightArrowButton { grid-column: 3; justify-self: start; margin-left: 1vh; }
  .BookViewer .AudioButton {
    grid-area: 1 / 3; place-self: end start; display: grid; place-items: center; width: 16vh; height: 6vh; margin: 1vh;
    border-radius: 3vh; color: white; background: var(--blue); font-size: 4.8vh;
  }
  .BookViewer .AudioButton.isPlaying { background: rgb(14 69 120); }
  ${PHONE_SIDEWAYS} and (orientation: landscape) {
    .BookViewer :is(.BackButton, .AudioButton) { width: 76px; height: 44px; border-radius: 22px; font-size: 24px; }
  }
  .BookViewer .BookSpinner { font-size: 3.6vh; }
  .BookViewer-notice { display: grid; justify-items: center; gap: 3vh; color: white; font-size: 3.6vh; }
  .BookViewer .BookViewer-notice button { padding: 0.4em 1.2em; border-radius: 2em; color: white; background: var(--press); }
  @media (orientation: portrait) {
    .BookViewer { grid-template: 1fr auto auto 1fr / 1fr 2fr 1fr; gap: 2vw; }
    .BookViewer-page { grid-area: 2 / 1 / auto / -1; }
    .BookViewer .ArrowButton { grid-row: 3; width: 20vw; height: 20vw; font-size: 11vw; }
    .BookViewer .AudioButton { grid-area: 3 / 2; place-self: center; width: 32vw; height: 12vw; border-radius: 6vw; font-size: 9vw; }
  }`,
);
