/** The sheets of the collections: the chests that both currencies share, the letters' cabinet and the gems' cave. */
import { collections } from '#art';
import { PHONE_SIDEWAYS } from '../../core_styles/breakpoints';
import { designPixel } from '../../core_styles/ratioStyles';
import { block } from '../../core_styles/style';

const { images } = collections;

export const chestsLook = block(
  'chests',
  () => `
  .Rewards {
    min-height: 145px; font-family: Lato, Arial;
    & ul { display: flex; justify-content: center; margin: 0; padding: 10px 0; list-style: none; }
    & > p {
      width: fit-content; margin: 0 auto; padding: 14px 28px; border-radius: 26px; background: rgba(8, 22, 64, 0.75);
      color: white; font-size: 2rem; font-weight: bold; text-align: center; translate: 0 44px;
    }
  }
  .ChestCard {
    margin: 0 16px;
    & button {
      position: relative; isolation: isolate; display: flex; flex-direction: column; width: 328px; height: 125px;
      padding: 52px 14px 0 123px; border: 0; background: none; color: white; font: bold 16px/18px Lato, Arial;
      cursor: pointer; transition: transform 0.15s;
      & img { position: absolute; z-index: -1; inset: 0; width: 100%; height: 100%; pointer-events: none; }
      &:focus-visible { outline: 4px solid white; outline-offset: 2px; border-radius: 12px; }
      @media (hover: hover) { &:hover { transform: translateY(-3px) rotate(-1deg); } }
      &:active { transform: scale(0.97); }
    }
    &.is-leaving { overflow: hidden; transform-origin: top left; animation: chestGoes 1s ease-in-out forwards; }
  }
  .ChestCard-heading { width: 100%; font-size: 34px; line-height: 36px; }
  .ChestCard-description { width: 100%; overflow: hidden; white-space: nowrap; text-overflow: ellipsis; }
  /* a long title takes two lines, and the score makes room */
  .ChestCard-heading:has(+ .is-long) { font-size: 24px; line-height: 24px; }
  .ChestCard-description.is-long {
    display: -webkit-box; -webkit-box-orient: vertical; -webkit-line-clamp: 2; white-space: normal; line-height: 17px;
    text-wrap: balance;
  }
  @keyframes chestGoes {
    from { width: 328px; height: 125px; }
    to { width: 0; height: 0; margin: 0; opacity: 0; transform: scale(0.1); }
  }
  @media (prefers-reduced-motion: reduce) { .ChestCard.is-leaving { animation-duration: 1ms; } }`,
);

const ROOF = images['MainContainer--primaryCollections'];
export const gemsLook = block(
  'gemCollections',
  () => `
  .GemCollections {
    position: fixed; inset: 0; overflow: hidden auto; background: url("${ROOF}") center -100px / 1280px 360px repeat-x, #35206b;
    & .Rewards { position: relative; padding-top: 120px; }
  }
  .PrimaryCollections-stars { position: absolute; inset: 40px 0 0; background: url("${images.stars}") 0 0 / 640px 728px repeat; }
  /* in a low window the gem is smaller, and its number stays in sight */
  .PrimaryCollections-hero {
    position: absolute; top: 20px; left: 50%; width: min(737px, (100vh - 20px) * 737 / 720); aspect-ratio: 737 / 720;
    translate: -50% 0; container-type: inline-size; background: url("${images.hero_gem}") center / 100% no-repeat;
  }
  .PrimaryCollections-gems {
    position: absolute; bottom: 12.5%; width: 100%; margin: 0; color: white; font: bold 6.8cqw/10.9cqw Lato, Arial;
    text-align: center;
    animation: gemsCount 0.5s ease-out;
    /* for readers aloud */
    & span { position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); }
    /* the label of a chest that waits to be opened lies over it, and does not cover it whole */
    transition: opacity 0.3s;
    .GemCollections:has(dialog[open]) & { opacity: 0; }
  }
  @keyframes gemsCount { 40% { transform: scale(1.3); } }`,
);

export const tilesLook = block(
  'tileCollections',
  () => `
  .TileCollections {
    min-height: calc(100vh - 100 * ${designPixel}); padding-bottom: 60px; overflow-x: clip;
    background: url("${images['MainContainer--collections']}") center / 100% 100% no-repeat;
    & h1 {
      position: relative; margin: 0; padding: 10px 58px 60px; border-bottom: 1px solid white;
      background: linear-gradient(#043249, #0c9be4); color: white; font: 3.3rem Lato, Arial;
      /* the band goes on behind the bar, whose shade ends in it */
      &::before { content: ''; position: absolute; inset: auto 0 100%; height: 150px; background: #043249; }
      ${PHONE_SIDEWAYS}, (max-width: 620px) { padding: 0 34px 6px; font-size: 2.2rem; } /* the chests come first */
    }
  }
  .CollectionsRow {
    position: relative; z-index: 1; display: flex; justify-content: center; align-items: flex-start; height: 99.5px;
    & .TileGroup { flex: none; margin: 6.25px; transition: font-size 0.3s ease-out, transform 0.3s ease-out; }
    & .TileGroup.isSelected { font-size: 65.35px; transform: translateY(20px); }
    /* a phone held upright: all six of a row are seen */
    @media (max-width: 620px) {
      height: 15.5vw;
      & .TileGroup { margin: 0.9vw; font-size: 8.4vw; }
      & .TileGroup.isSelected { font-size: 10.2vw; transform: translateY(3vw); }
    }
  }
  .TilesDraw {
    position: relative; height: 0; overflow: hidden; transition: height 0.4s 0.4s;
    & ul {
      display: flex; justify-content: center; align-items: center; gap: 20px; height: 200px; margin: 0; padding: 0;
      background: url("${images['TilesDraw-background']}") right center / 1280px 200px no-repeat,
        url("${images['TilesDraw-background']}") left center / 1280px 200px no-repeat;
      list-style: none; transform: translateX(-100%); transition: transform 0.4s ease-in;
      /* a phone held upright: tiles would hide whoever sits in the drawer */
      @media (max-width: 620px) { background-position: -370px center; }
    }
    &.is-open { height: 200px; transition: height 0.3s; }
    &.is-open ul { transform: none; transition: transform 0.5s 0.3s cubic-bezier(0.3, 1.2, 0.6, 1); }
    & li { animation: tileDropsIn 0.3s backwards cubic-bezier(0.3, 1.4, 0.6, 1); }
    & li.is-leaving { animation: tileLeaves 0.3s forwards; }
    & .Tile { display: block; width: min(128px, 29vw); height: min(128px, 29vw); filter: drop-shadow(4px 6px 2px rgba(27, 24, 56, 0.3)); }
  }
  @keyframes tileDropsIn { from { opacity: 0; transform: translateY(-60px) rotate(-4deg); } }
  @keyframes tileLeaves { to { opacity: 0; transform: translateY(-60px) rotate(4deg); } }`,
);
