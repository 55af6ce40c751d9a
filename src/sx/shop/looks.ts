/** The shop's frame, and what is its own for gems (round and bright) and for tiles (flat and grown-up). */
import { PHONE_SIDEWAYS, PHONE_UPRIGHT } from '../../core_styles/breakpoints';
import { block } from '../../core_styles/style';
import { MY_AVATAR_COLOUR } from '../../core_styles/theme';

const LIGHT_PURPLE = '#b88acb';
const PURPLE = '#8647a6';
const BLUE = '#0c9ce5';
const DARK_BLUE = '#1269ae';

const frame = `
.Shop {
  --tabs: 39px; position: fixed; inset: 0; overflow: hidden; background: white; color: #333; font: 1.2rem Lato, sans-serif;
  user-select: none;
  @media (pointer: coarse) { --tabs: 46px; }
}
:where(.Shop) :where(button) {
  margin: 0; padding: 0; border: 0; background: none; color: inherit; font: inherit; text-align: inherit; cursor: pointer;
}
:where(.Shop) :where(h2, p) { margin: 0; }
:where(.Shop) :where(img, svg) { display: block; }
.Shop :focus-visible { outline: 3px solid #062c45; outline-offset: 2px; }
.Shop .Toolbar-title { font-weight: 700; }
.Shop .Toolbar-logo { background: ${MY_AVATAR_COLOUR}; & svg { width: 32px; height: 32px; } }
.Builder-container { position: absolute; inset: 42px 0 0; }
.TypeWrapper {
  position: absolute; inset: 0 40% 0 0;
  ${PHONE_UPRIGHT} { inset: 40% 0 0; } /* below the avatar: beside it a dialog would be cut off */
}
.TypeWrapper-bd { position: absolute; inset: calc(var(--tabs) + 1px) 0 0; background: #f5f2f7; }`;

const slotBar = `
.TypeNav { position: relative; z-index: 10; display: flex; height: var(--tabs); background: ${LIGHT_PURPLE}; }
.TypeNav-link {
  position: relative; flex: 1; display: grid; place-items: center; height: var(--tabs); border-right: 1px solid white;
  background: ${LIGHT_PURPLE}; color: white;
  @media (hover: hover) { &:hover { background: ${PURPLE}; } }
  &:active, &.isTryingOnItem { background: ${BLUE}; }
  @media (hover: hover) { &.isTryingOnItem:hover { background: ${DARK_BLUE}; } }
  &[aria-current] {
    z-index: 1; height: calc(var(--tabs) + 6px); border-bottom: 1px solid white; box-shadow: -1px 0 white; background: ${BLUE}; cursor: default;
  }
  &:focus-visible { z-index: 2; outline-offset: -3px; }
}
.previewIcon {
  position: absolute; right: 3px; bottom: 3px; width: 25px; height: 25px;
  @media (max-width: 950px) { display: none; }
}`;

const items = `
.ItemWrapper { height: 100%; padding-top: 8px; overflow-y: scroll; scrollbar-color: ${LIGHT_PURPLE} transparent; }
.Avatar-grid { display: flex; flex-wrap: wrap; }
.Item {
  position: relative; display: flex; flex-direction: column; width: 22.5%; margin: 1%;
  @media (max-width: 959px) { width: 29%; margin: 2%; }
  @media (min-width: 1360px) { width: 18%; }
}
.Item-picture {
  flex: 1; display: grid; place-items: center; width: 100%; min-height: 0; padding: 10px; color: #e2e2e2;
  & img { width: 100%; height: 100%; object-fit: contain; }
  & img[hidden] { display: none; }
  & .NavIcon { width: 60%; height: 60%; }
}
.Item.Skin[aria-pressed] { border-color: white; }
.Item.Skin[aria-pressed="true"] { border-color: ${BLUE}; border-width: 6px; }
@media (hover: hover) { .Item.Skin:hover { border-color: ${BLUE}; } }`;

const avatar = `
.Builder-avatar {
  --bar: 48px; position: absolute; inset: 0 0 0 60%; container-type: size; overflow: hidden;
  box-shadow: inset 0 -50px 167px -17px rgb(80 172 230);
  /* the wide shade would show seams in so low a window */
  ${PHONE_SIDEWAYS} { box-shadow: inset 0 -25px 84px -8px rgb(80 172 230); }
  ${PHONE_UPRIGHT} { inset: 0 0 60%; box-shadow: inset 0 -25px 84px -8px rgb(80 172 230); }
}
/* in a lower or narrower window the avatar shrinks, and its feet stay above the balance */
.Builder-stage {
  --tall: min(690px, (100cqh - var(--bar)) / 0.97, 100cqw * 690 / 518); position: absolute; left: 50%;
  bottom: calc(var(--bar) - 0.03 * var(--tall)); height: var(--tall); aspect-ratio: 518 / 690; translate: -50% 0;
  background: radial-gradient(27% 2.6% at 50% 94.3%, rgb(59 26 74 / 0.2) 97%, transparent);
}`;

/** The dialog belongs to the items: the places above stay in reach. */
const dialog = `
.ShopDialog-shade {
  position: absolute; inset: 0; display: grid; place-items: safe center; overflow: auto; padding: 24px;
  background: rgb(0 0 0 / 0.7); animation: shopDarkens 0.2s;
  ${PHONE_SIDEWAYS} { padding: 8px; }
}
@keyframes shopDarkens { from { opacity: 0; } }
.PurchaseItem {
  position: relative; width: 100%; background: white;
  @media (prefers-reduced-motion: no-preference) { animation: shopOffers 0.35s cubic-bezier(0.3, 1.5, 0.6, 1); }
}
@keyframes shopOffers { from { transform: scale(0.8); } }
.PurchaseItem-thumb {
  width: 205.4px; height: 234px; object-fit: contain;
  ${PHONE_SIDEWAYS} { width: 105px; height: 120px; }
  ${PHONE_UPRIGHT} { width: 105px; height: 120px; }
}
.PurchaseItem-title { font-weight: 700; font-size: 2.5rem; line-height: 1.2; }
.PurchaseItem-description { margin-top: 2px; font-size: 1.8rem; line-height: 1.4; }
.PurchaseItem-close {
  position: absolute; top: 8px; right: 8px; width: 24px; height: 28px; color: ${BLUE};
  &::before { content: ""; position: absolute; inset: -8px -10px; } /* easier to hit */
  @media (hover: hover) { &:hover { color: ${DARK_BLUE}; } }
}
.SvgButton {
  --line: ${BLUE}; position: relative; width: min(295px, 100%); height: 65px; border: 3px solid var(--line); border-radius: 33px;
  background: white; color: var(--line); font: 700 32px Lato, Arial; text-align: center;
  & svg { position: absolute; top: 6px; left: 6px; width: 47px; height: 47px; fill: var(--line); }
  @media (hover: hover) { &:hover { --line: ${DARK_BLUE}; } }
  &:active { transform: scale(0.97); }
}`;

export const shopLook = block('shop', () => frame + slotBar + items + avatar + dialog);

const CAN_BUY_GREEN = '#85c786';
const CAN_NOT_BUY_RED = '#dd5054';
/** White figures over light green and red have a dark edge, so that they can be read. */
const edged = (width: number, colour: string) =>
  `paint-order: stroke fill; -webkit-text-stroke: ${width}px ${colour};`;
const GREEN_EDGE = '#2c6b3a';
const RED_EDGE = '#8c2c31';

export const gemsLook = block(
  'shopGems',
  () => `
  .Item {
    aspect-ratio: 169 / 226; border: 5px solid #e2e2e2; border-radius: 30px; background: #dff1fd;
    @media (hover: hover) { &:hover { background: #90d3ff; } }
    &:active { background: #90d3ff; border-color: ${BLUE}; }
    &[aria-pressed="true"] { background: #d8efff; border-color: ${BLUE}; }
  }
  .Item-canBuy { border-color: ${CAN_BUY_GREEN}; &:active, &[aria-pressed="true"] { border-color: #66a567; } }
  .Item-canNotBuy { border-color: ${CAN_NOT_BUY_RED}; &:active, &[aria-pressed="true"] { border-color: #b04e52; } }
  .Item-pricePanel {
    display: flex; align-items: center; justify-content: center; gap: 5px; margin: 0 -1px -1px; padding: 5px;
    border-radius: 0 0 24px 24px; background: ${CAN_BUY_GREEN}; color: white; font: 700 2.5rem/1 Lato, Arial;
    ${edged(4, GREEN_EDGE)}
    .Item-canNotBuy & { background: ${CAN_NOT_BUY_RED}; ${edged(4, RED_EDGE)} }
  }
  /* as high as a price: all pictures stand in one line */
  .Item-yours {
    margin: 0 -1px -1px; padding: 5px; border-radius: 0 0 24px 24px; background: #e2e2e2; color: #062c45;
    font: 700 1.8rem/2.5rem Lato, Arial; text-align: center;
    .Item:active &, [aria-pressed="true"] & { background: ${BLUE}; color: white; ${edged(3, DARK_BLUE)} }
  }
  .Item-gem { width: 23px; .Item-canNotBuy & { filter: grayscale(1) brightness(1.5); } }

  .GemBalance {
    position: absolute; z-index: 1; inset: auto 0 0; display: flex; align-items: center; justify-content: center; gap: 5px;
    padding: 20px; background: ${LIGHT_PURPLE}; color: white; font: 700 5rem/1 Lato, Arial; ${edged(6, '#6a3487')}
    opacity: 0.999; /* Chromium leaves out the top of a canvas whose foot is wholly covered */
  }
  .GemBalance-numGems { animation: gemsChange 0.5s ease-out; }
  @keyframes gemsChange { 40% { transform: scale(1.25); } }
  .GemBalance-gem { width: 70px; height: 72px; }
  .Builder-avatar { --bar: 112px; }
  @media (max-width: 800px) { .Item-gem, .GemBalance-gem { display: none; } }
  @media (max-height: 460px) { .GemBalance { display: none; } .Builder-avatar { --bar: 8px; } }
  ${PHONE_UPRIGHT} {
    .GemBalance { left: auto; padding: 6px 16px; border-top-left-radius: 24px; font-size: 3rem; }
    .Builder-avatar { --bar: 8px; }
  }

  .PurchaseItem {
    --band: ${CAN_BUY_GREEN}; --edge: ${GREEN_EDGE}; max-width: 650px; overflow: hidden; border: 5px solid var(--band);
    border-radius: 30px; background: linear-gradient(white calc(100% - 90px), var(--band) 0);
  }
  .PurchaseItem--canNotBuy { --band: ${CAN_NOT_BUY_RED}; --edge: ${RED_EDGE}; }
  .PurchaseItem-main {
    display: flex; align-items: center; gap: 24px; padding: 24px 40px 24px 24px;
    ${PHONE_SIDEWAYS} { padding: 8px 40px 8px 16px; }
  }
  .PurchaseItem-details { flex: 1; }
  .PurchaseItem-pricePanel {
    display: flex; align-items: center; width: fit-content; height: 30px; margin-top: 12px; border-radius: 30px;
    background: var(--band); color: white; font: 700 2.5rem/1 Lato, Arial; ${edged(4, 'var(--edge)')}
  }
  .PurchaseItem-gem { width: 20px; margin-left: 12px; }
  .PurchaseItem-price { margin: 0 12px 0 5px; }
  .PurchaseItem-foot {
    display: grid; place-items: center; height: 90px;
    & p { padding: 0 16px; color: white; font-weight: 700; font-size: 2.2rem; text-align: center; ${edged(4, 'var(--edge)')} }
  }`,
);

export const tilesLook = block(
  'shopTiles',
  () => `
  .Item {
    aspect-ratio: 316 / 360; padding: 1px; border: 3px solid #eee; border-radius: 8px; background: linear-gradient(white, #eee);
    @media (hover: hover) { &:hover { border-color: transparent; background: #e6f5ff; } }
    &:active { border-color: ${BLUE}; background: #daefff; }
    &[aria-pressed="true"] { border-color: ${BLUE}; background: #d8efff; }
  }
  .Item-buyIcon { position: absolute; top: 0; right: 0; width: 30px; }
  .PurchaseItem {
    max-width: 560px; padding: 24px 24px 32px; border-radius: 8px; text-align: center;
    ${PHONE_SIDEWAYS} { padding: 8px; }
  }
  .PurchaseItem-thumb { margin: 0 auto; }
  .CurrentlySpendingTiles {
    display: flex; flex-wrap: wrap; justify-content: center; gap: 4px 40px; margin: 8px 0 24px;
    & > div { display: flex; flex-wrap: wrap; justify-content: center; }
    & .Tile { width: 45px; height: 45px; margin: 2px; }
    ${PHONE_SIDEWAYS} { margin: 0 16px 4px; }
  }
  .PurchaseItem-details { margin-bottom: 24px; }
  .PurchaseItem-foot { display: grid; place-items: center; min-height: 65px; & p { font-weight: 700; font-size: 2.2rem; } }`,
);
