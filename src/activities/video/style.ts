/** The film in its own light, and under it what moves it. */
import { block } from '../../core_styles/style';
import { MISSIONS_COLOUR, SECONDARY_TOOLBAR_HEIGHT } from '../../core_styles/theme';

const track = 'height: 10px; border-radius: 5px;';
const thumb = `
  width: 26px; height: 26px; border: 0; border-radius: 50%; background: white; box-shadow: 0 1px 4px #0008;`;

export const videoStyle = block(
  'video',
  () => `
  .Video-toolbarIcon { width: 32px; height: 38px; margin: 2px 0 0 20px; }
  .Toolbar-logo .Video-toolbarIcon { margin-left: 0; }
  .PlayerContainer {
    position: absolute; inset: ${SECONDARY_TOOLBAR_HEIGHT} 0 0; color: white; font: 700 18px Lato, sans-serif;
    user-select: none;
  }
  .VPPlayer { display: flex; flex-direction: column; height: 100%; }
  .VPPlayer-video { position: relative; flex: 1; min-height: 0; }
  .VPVideo { position: relative; display: grid; place-items: center; width: 100%; height: 100%; overflow: hidden; container-type: size; cursor: pointer; }
  .VPVideo video { position: relative; display: block; width: min(100cqw, 100cqh * 16 / 9); aspect-ratio: 16 / 9; }
  .VPPlayer-continue {
    position: absolute; right: 24px; bottom: 160px; min-width: 180px; height: 56px; border: 0; border-radius: 28px;
    color: white; background: ${MISSIONS_COLOUR}; box-shadow: 0 4px 16px #0008; font: 900 22px Lato, sans-serif; cursor: pointer;
  }
  .VPPlayer-continue:focus-visible { outline: 3px solid #ffd34d; outline-offset: 2px; }

  .VPControls { flex: none; width: 100%; max-width: 1100px; margin: 0 auto; padding: 8px 32px 16px; }
  .VPControls-progress { display: flex; align-items: center; gap: 16px; }
  .VPControls-time { min-width: 116px; font-variant-numeric: tabular-nums; white-space: nowrap; }
  .VPControls-progressBar { flex: 1; }
  .VPControls-buttons {
    display: grid; grid-template-columns: 1fr auto 1fr; align-items: center; min-height: 68px;
  }
  .VPControls-playPause { grid-column: 2; }
  .VPControls-volume { justify-self: end; display: flex; align-items: center; gap: 4px; }
  .VPControls-volume .VPControls-rangeInput { width: 120px; }
  .VPControls button { display: grid; place-items: center; padding: 0; border: 0; background: none; color: white; cursor: pointer; }
  .VPControls-playPause svg { display: block; width: 64px; height: 64px; transition: transform 150ms; }
  .VPControls-playPause:hover svg { transform: scale(1.06); }
  .VPControls-playPause:active svg { transform: scale(0.95); }
  .VPControls-volumeIcon { width: 48px; height: 48px; }
  .VPControls-volumeIcon svg { width: 36px; height: 36px; }
  .VPControls :focus-visible { outline: 3px solid #ffd34d; outline-offset: 2px; border-radius: 32px; }

  .VPControls-rangeInput {
    appearance: none; display: block; width: 100%; height: 44px; margin: 0; background: none; cursor: pointer;
    touch-action: none; --track: linear-gradient(to right, ${MISSIONS_COLOUR} var(--filled), #4a5560 var(--filled));
  }
  .VPControls-rangeInput::-webkit-slider-runnable-track { ${track} background: var(--track); }
  .VPControls-rangeInput::-moz-range-track { ${track} background: var(--track); }
  .VPControls-rangeInput::-webkit-slider-thumb { appearance: none; margin-top: -8px; ${thumb} }
  .VPControls-rangeInput::-moz-range-thumb { ${thumb} }

  @media (max-height: 560px) {
    .VPPlayer-continue { bottom: 80px; }
    .VPControls { display: flex; align-items: center; gap: 16px; padding: 0 16px 4px; }
    .VPControls-progress { flex: 1; }
    .VPControls-buttons { display: flex; gap: 8px; min-height: 0; }
    .VPControls-playPause svg { width: 48px; height: 48px; }
    .VPControls-volume .VPControls-rangeInput { width: 80px; }
  }
  `,
);
