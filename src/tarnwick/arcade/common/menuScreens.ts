import { createBackButton } from '../../common/backButton';
import { sineEasing } from '../../common/easing';
import { MIKADO_AR } from '../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import type { ComponentRequest } from '../../core/declare';
import { formatWithLocaleCommas } from '../../core/helpers/numberFormatting';
import { createKeyChoice, createUIFactory, type IconRecord } from '../../ui';
import { BOOK_ICON, GEM_PILL, KEY_ICON, PLAY_ICON } from './icons';
import { INSTRUCTIONS, PLAY_GAME, SECRET_CODE } from './texts';

export type MenuPictures = {
  /** As wide as the widest stage. */
  background: string;
  /** Stands before it, on the main menu alone. */
  character: { texture: string; x: number; y: number; height: number };
};

type MenuButton = {
  id: string;
  text: string;
  icon: IconRecord;
  linkTo: 'checkIfCanAfford' | 'showInstructions' | 'showSecretCodes';
};
export const MENU_BTNS: readonly MenuButton[] = [
  { id: 'playGameBtn', text: PLAY_GAME, icon: PLAY_ICON, linkTo: 'checkIfCanAfford' },
  { id: 'instructionsBtn', text: INSTRUCTIONS, icon: BOOK_ICON, linkTo: 'showInstructions' },
  { id: 'secretCodesBtn', text: SECRET_CODE, icon: KEY_ICON, linkTo: 'showSecretCodes' },
];
export const BACK = 'arcadeBackBtn';
const GEM_COUNT = 'arcadeGemCount';

const layers = { background: 1, character: 10, box: 20, content: 30 };
export const CONTENT_LAYER = layers.content;

const WIDEST_STAGE = 1280;
/** On a narrow stage the picture moves a little to the left: the title stays in sight. */
const FURTHEST_SHIFT = 48;
const SMALL_BOX = { width: 390, y: 206, right: 100, rightOnNarrowStage: 24 };
const LARGE_BOX = { width: 820, height: 540, y: 184 }; // below the title
const BUTTON = { x: 40, y: 38, distance: 122, width: 322, height: 76, rim: 4 };
const MOST_BACK_SCALE = 1.3; // a larger one would cover the title
const GEMS = { right: 182, y: 24 };

const BREATH = { share: 0.025, seconds: 1.6 }; // so much smaller, then larger again

const BUTTON_TEXT = { fontSize: 32, fontFamily: MIKADO_AR, alignH: 'left', trim: false } as const;
const COUNT_TEXT = {
  fontSize: 28,
  fontFamily: MIKADO_AR,
  alignV: 'center',
  maxHeight: GEM_PILL.height,
} as const;

/** Draws the menus of an arcade game: what they share stays, each screen takes the place of the one before. */
export function createMenuScreens(context: Context, { background, character }: MenuPictures) {
  const { engine } = context;
  const factory = createCoreFactory({ engine });
  const ui = createUIFactory({ engine });
  const { entityApi } = engine;
  const menu: ComponentRequest[] = ['arcadeMenu'];
  const screen: ComponentRequest[] = ['arcadeMenu', 'arcadeScreen'];
  const destroyAll = (tag: 'arcadeMenu' | 'arcadeScreen') => {
    for (const id of engine.getIDsOfFilteredEntities([tag])) entityApi.destroy(id);
  };

  function showScene(shift: number) {
    if (entityApi.hasEntity(BACK)) return;
    const { virtualWidth } = engine.getSingleton('camera').state;
    entityApi.addComponent(
      factory.createSprite({ texture: background, x: -shift, layer: layers.background }),
      menu,
    );
    createBackButton(context, {
      id: BACK,
      layer: layers.content,
      components: [...menu, createKeyChoice('Back')],
      mostScale: MOST_BACK_SCALE,
    });
    const x = virtualWidth - GEMS.right;
    const { svgKey } = GEM_PILL;
    entityApi.addComponent(factory.createSvg({ svgKey, x, y: GEMS.y, layer: layers.box }), menu);
    const gem = { texture: 'smallGem.png', x: x + 14, y: GEMS.y + 8, layer: layers.content };
    entityApi.addComponent(factory.createSprite(gem), menu);
    const count = {
      text: '',
      style: COUNT_TEXT,
      x: x + 64,
      y: GEMS.y,
      tint: '#062c45',
      layer: layers.content,
    };
    entityApi.addComponent(factory.createText({ id: GEM_COUNT, ...count }), menu);
  }

  /** Its foot stays where it is. */
  function breathe(id: string, height: number) {
    const [position, scale] = [entityApi.getComponent(id, 'position'), entityApi.getComponent(id, 'scale')];
    const { add } = entityApi.getComponent(id, 'tween');
    const props = { repeatCount: 0, reflect: true, ease: sineEasing.easeInOut };
    const duration = BREATH.seconds;
    add({ target: scale, duration, values: { y: 1 - BREATH.share }, props });
    add({ target: position, duration, values: { y: position.state.y + height * BREATH.share }, props });
  }

  /** Whatever stood there goes; gives the width of the stage. */
  function begin() {
    const { virtualWidth } = engine.getSingleton('camera').state;
    const shift = Math.min(FURTHEST_SHIFT, WIDEST_STAGE - virtualWidth);
    destroyAll('arcadeScreen');
    showScene(shift);
    return { virtualWidth, shift };
  }

  return {
    showMainMenu() {
      const { virtualWidth, shift } = begin();
      const { texture, x, y, height } = character;
      const figure = factory.createSprite({ texture, x: x - shift, y, layer: layers.character });
      entityApi.addComponent(figure, [...screen, createTween()]);
      breathe(figure, height);
      const right = shift > 0 ? SMALL_BOX.rightOnNarrowStage : SMALL_BOX.right;
      const boxX = virtualWidth - right - SMALL_BOX.width;
      const box = { texture: 'smallContentBox.png', x: boxX, y: SMALL_BOX.y, layer: layers.box };
      entityApi.addComponent(factory.createSprite(box), screen);
      for (const [i, { id, text, icon }] of MENU_BTNS.entries())
        ui.createAdhocButton(id, {
          style: {
            x: boxX + BUTTON.x - BUTTON.rim,
            y: SMALL_BOX.y + BUTTON.y + i * BUTTON.distance - BUTTON.rim,
            width: BUTTON.width,
            height: BUTTON.height,
            strokeThickness: BUTTON.rim,
            layer: layers.content,
            enterPressEnabled: false,
            icon,
            iconX: 26,
            text,
            textX: 88,
            textStyle: BUTTON_TEXT,
          },
          components: screen,
        });
    },
    /** A large card for instructions and codes; gives its upper left corner and what goes with the screen. */
    showOtherMenu() {
      const { virtualWidth } = begin();
      const corner = { x: (virtualWidth - LARGE_BOX.width) / 2, y: LARGE_BOX.y };
      const box = { texture: 'largeContentBox.png', ...corner, layer: layers.box };
      entityApi.addComponent(factory.createSprite(box), screen);
      return { ...corner, ...LARGE_BOX, components: screen };
    },
    close: () => destroyAll('arcadeMenu'),
    showGemCount(gems: number) {
      if (!entityApi.hasEntity(GEM_COUNT)) return;
      const { state, updateText } = entityApi.getComponent(GEM_COUNT, 'text');
      const shown = formatWithLocaleCommas(gems);
      if (state.text !== shown) updateText(shown);
    },
  };
}
