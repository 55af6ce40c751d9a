import { afterEach, expect, test } from 'vitest';
import { CANNON_X_POS, CANNON_Y_POS } from './constants';
import { buyPlay, launchTurtleKnock, openLevel, props, shootAt } from './fixtures';

type Game = Awaited<ReturnType<typeof launchTurtleKnock>>;
let game: Game;
afterEach(() => game?.leave());

const FIRST_TURTLE = { x: 338, y: 470 };
const SECOND_TURTLE = { x: 618, y: 400 };
const NOWHERE = { x: 700, y: 600 };

const popupButton = (name: 'Exit' | 'Retry' | 'Continue') => `tkPopupID_popup${name}Btn`;
function hold(key: string, seconds: number) {
  const send = (type: string) => document.dispatchEvent(new KeyboardEvent(type, { key, bubbles: true }));
  send('keydown');
  game.run(seconds);
  send('keyup');
}
const textOf = (id: string) => game.component(id, 'text').state.text;
const hud = () => [textOf('hudShots'), textOf('hudCurrentScore')];
const bodies = () => game.engine.getIDsOfFilteredEntities(['physics']).length;

function winFirstLevel() {
  shootAt(game, FIRST_TURTLE);
  game.run(3);
  shootAt(game, SECOND_TURTLE);
  game.run(9);
}

test('a won level leads to the next, and out; the next play costs gems and begins anew', async () => {
  game = await launchTurtleKnock({ props: { ...props, cheatsEnabled: true } });
  buyPlay(game);
  expect(hud()).toEqual(['5', '0']);
  winFirstLevel();
  expect(textOf('tkHeadingID')).toBe('Level 1 Complete!');
  expect(textOf('popupValueID')).toBe((5300).toLocaleString());
  expect(game.data.starRating).toBe(3);
  expect(game.focused()).toBe('Continue');

  game.tap(popupButton('Continue'));
  game.run(0.5);
  expect([game.data.currentLevelNum, ...hud()]).toEqual([2, String(game.data.remainingShots), '0']);
  game.key(' '); // the developers' way on
  game.run(1);
  game.tap(popupButton('Exit'));
  game.run(1);
  expect(bodies()).toBe(0);

  buyPlay(game);
  expect([game.data.currentLevelNum, ...hud()]).toEqual([1, '5', '0']);
  game.run(0.1);
  game.tap('pauseBtn');
  game.run(0.5);
  game.tap('pauseMenuExitBtn');
  game.run(0.5);
  game.tap('arcadeBackBtn');
  game.run(0.1);
  const calls = game.host.calls.filter(({ name }) => name !== 'onPreloaderReady');
  const spent = { name: 'onArcadeSpendGems', payload: { numGemsToSpend: 5 } };
  expect(calls).toEqual([
    { name: 'onArcadeReady', payload: { backgroundColor: '#000000' } },
    spent,
    spent,
    { name: 'onExit' },
  ]);
});

test('a lost level can be tried again with all its shots', async () => {
  game = await launchTurtleKnock();
  buyPlay(game);
  shootAt(game, FIRST_TURTLE);
  game.run(2);
  for (let shots = 4; shots > 0; shots -= 1) shootAt(game, NOWHERE);
  while (!game.engine.hasEntity('tkPopupID')) game.run(0.1);
  game.run(1);
  game.key('Enter'); // it was meant to fire
  game.run(3);
  expect(textOf('tkHeadingID')).toBe('Level 1 Failed!');
  expect(game.engine.hasEntity(popupButton('Continue'))).toBe(false);
  expect(game.focused()).toBe('Retry');
  const pobs = bodies();
  game.tap(popupButton('Retry'));
  game.run(0.5);
  expect([game.step(), ...hud()]).toEqual(['startRound', '5', '0']);
  expect(bodies()).toBe(pobs - 5);
  winFirstLevel();
  expect(game.step()).toBe('levelComplete');
});

test('a double click on what leads into the game fires no ball', async () => {
  game = await launchTurtleKnock();
  function doubleClick(button: string) {
    const { x, y } = game.component(button, 'hitTest').state;
    for (let click = 0; click < 2; click += 1) {
      game.tap({ x: x + 20, y: y + 20 });
      game.run(0.2);
    }
    game.run(0.3);
  }
  game.tap('playGameBtn');
  game.run(0.5);
  doubleClick('arcadeConfirmPurchasePopup_popupYesBtn');
  expect(hud()).toEqual(['5', '0']);
  game.tap('pauseBtn');
  game.run(0.5);
  doubleClick('pauseMenuContinueBtn');
  expect(hud()).toEqual(['5', '0']);
  shootAt(game, NOWHERE);
  game.run(0.1);
  expect(hud()).toEqual(['4', '0']);
});

test('who leaves while a ball flies and points rise finds the menu, and later a clean first level', async () => {
  game = await launchTurtleKnock();
  buyPlay(game);
  shootAt(game, FIRST_TURTLE);
  game.run(0.8);
  shootAt(game, SECOND_TURTLE);
  game.run(1.9); // the shots left are being paid
  game.tap('pauseBtn');
  game.run(0.5);
  game.tap('pauseMenuExitBtn');
  game.run(0.5);
  expect([game.engine.hasEntity('playGameBtn'), bodies()]).toEqual([true, 0]);
  expect(game.engine.getIDsOfFilteredEntities(['arcadeGame'])).toEqual([]);
  buyPlay(game);
  game.run(5);
  expect([game.step(), game.engine.hasEntity('tkPopupID'), ...hud()]).toEqual([
    'startRound',
    false,
    '5',
    '0',
  ]);
});

test('without enough gems nothing is spent and nothing begins', async () => {
  game = await launchTurtleKnock({ props: { ...props, myGemCount: 4 } });
  game.tap('playGameBtn');
  game.run(0.5);
  game.tap('arcadeCanNotAffordPopup_popupOkBtn');
  game.run(0.5);
  expect(game.host.names()).not.toContain('onArcadeSpendGems');

  game.render({ ...props, myGemCount: 5 });
  game.tap('playGameBtn');
  game.tap('playGameBtn'); // twice, as children press
  game.run(0.5);
  const yes = 'arcadeConfirmPurchasePopup_popupYesBtn';
  const place = game.component(yes, 'display').state;
  const spot = { x: place.x + 20, y: place.y + 15 };
  game.tap(spot);
  game.tap(spot);
  game.run(0.5);
  expect(game.host.payloadsOf('onArcadeSpendGems')).toEqual([{ numGemsToSpend: 5 }]);
  expect(game.singleton('arcadeData').state.myGemCount).toBe(0);
});

test('a secret code is refused, and the next can be typed', async () => {
  game = await launchTurtleKnock();
  game.tap('secretCodesBtn');
  game.run(0.5);
  for (const code of ['shells', 'sand']) {
    game.type(code);
    game.run(0.1);
    expect(textOf('arcadeCodeAnswer')).toBe('');
    game.tap('arcadeCheckCodeBtn');
    game.run(0.1);
    expect(textOf('arcadeCodeAnswer')).toBe('That code does not open anything.');
  }
  game.type('left');
  game.run(0.1);
  game.tap('arcadeBackBtn');
  game.run(0.5);
  expect(game.engine.hasEntity('playGameBtn')).toBe(true);
  game.tap('secretCodesBtn');
  game.run(0.5);
  game.tap('arcadeCheckCodeBtn'); // nothing is typed yet
  game.run(0.1);
  expect(textOf('arcadeCodeAnswer')).toBe('');
});

test('a pause at any moment changes nothing', async () => {
  async function play(pausesEvery: number) {
    game = await launchTurtleKnock();
    buyPlay(game);
    openLevel(game, 1, 6);
    shootAt(game, { x: 690, y: 330 });
    for (let frames = 0; frames < 400; frames += 1) {
      game.run(1 / 60);
      if (frames % pausesEvery > 0) continue;
      game.engine.pauseEngine();
      game.run(0.2);
      game.engine.resumeEngine();
    }
    const places = game.engine
      .getIDsOfFilteredEntities(['tkPob'])
      .map((id) => ({ ...game.component(id, 'position').state }));
    const { currentScore, remainingShots } = game.data;
    game.leave();
    return { places, currentScore, remainingShots };
  }
  const paused = await play(7);
  expect(paused.currentScore).toBeGreaterThan(0);
  expect(paused).toEqual(await play(1000));
});

test('a long level shows its far end first, and its last turtle is never out of sight', async () => {
  game = await launchTurtleKnock();
  buyPlay(game);
  openLevel(game, 2, 6);
  const scroll = () => game.component('gameWorld', 'position').state.x;
  expect(scroll()).toBeLessThan(-100);
  game.run(4);
  expect(scroll()).toBe(0);

  const turtles = game.engine
    .getIDsOfFilteredEntities(['tkPob'])
    .filter((id) => game.component(id, 'tkPob').state.pobType.endsWith('Turtle'));
  const [last = '', ...others] = turtles;
  for (const id of others) game.component(id, 'tkPob').state.hasEnteredWater = true;
  game.component(last, 'physics').setManualPosition({ x: 1000, y: 510 }); // on the far raft
  game.run(2);
  const { x, width } = game.component(last, 'display').state;
  expect(x + width).toBeLessThan(1280 + width / 2);
  expect(scroll()).toBeLessThan(0);
});

test('on a tablet a finger on a turtle aims at it, and only the button fires', async () => {
  game = await launchTurtleKnock({ width: 1024 });
  game.tarnwick.meta.isTablet = true;
  buyPlay(game);
  game.run(0.2);
  const rotation = () => game.component('gameCannon', 'rotation').state.rotation;
  shootAt(game, FIRST_TURTLE);
  const aim = Math.atan2(FIRST_TURTLE.y - CANNON_Y_POS, FIRST_TURTLE.x - CANNON_X_POS);
  expect(rotation()).toBeCloseTo(aim, 2);
  expect(game.data.remainingShots).toBe(5);
  game.tap('uiFireButton');
  game.run(2);
  expect([game.data.remainingShots, game.data.currentScore > 0]).toEqual([4, true]);
});

test('on a tablet one thumb fires while the other aims', async () => {
  game = await launchTurtleKnock();
  game.tarnwick.meta.isTablet = true;
  buyPlay(game);
  const middleOf = (id: string, size: number) => {
    const { x, y } = game.component(id, 'display').state;
    return { x: x + size / 2, y: y + size / 2 };
  };
  const finger = (type: string, pointerId: number, { x, y }: { x: number; y: number }) => {
    const target = type === 'pointerdown' ? game.tarnwick.meta.canvasDiv : window;
    const { left, top } = (game.tarnwick.meta.canvasDiv as HTMLElement).getBoundingClientRect();
    const at = { clientX: left + x, clientY: top + y, pointerId, isPrimary: pointerId === 1, buttons: 1 };
    target?.dispatchEvent(new PointerEvent(type, { bubbles: true, ...at }));
    game.run(0.05);
  };
  const knob = middleOf('uiJoystickKnob', 130);
  finger('pointerdown', 1, knob);
  finger('pointermove', 1, { x: knob.x + 50, y: knob.y });
  const aim = game.component('gameCrosshair', 'position').state.x;
  finger('pointerdown', 2, middleOf('uiFireButton', 130));
  finger('pointerup', 2, middleOf('uiFireButton', 130));
  expect(game.data.remainingShots).toBe(4);
  expect(game.component('gameCrosshair', 'position').state.x).toBeGreaterThan(aim);
});

test('without a pointer: the instructions turn their pages, arrows aim, Enter fires', async () => {
  game = await launchTurtleKnock();
  game.enter('Instructions');
  game.run(0.5);
  for (let page = 1; page < 5; page += 1) game.enter('Next page');
  expect(textOf('arcadeSlideCount')).toBe('5 / 5');
  game.enter('Previous page');
  expect(textOf('arcadeSlideCount')).toBe('4 / 5');
  game.enter('Back');
  game.run(0.5);
  game.enter('Play Game');
  game.run(0.5);
  game.enter('Yes');
  game.run(0.5);
  const rotation = () => game.component('gameCannon', 'rotation').state.rotation;
  const before = rotation();
  hold('ArrowUp', 0.7);
  expect(rotation()).toBeLessThan(before - 0.1);
  expect(game.focused()).toBe('Fire');
  game.key('Enter');
  game.run(0.1);
  expect(game.data.remainingShots).toBe(4);
});

test('a tap on an arrow moves the aim by a hair, a held one carries it far, and Space fires after it', async () => {
  game = await launchTurtleKnock();
  buyPlay(game);
  const aim = () => game.component('gameCrosshair', 'position').state.x;
  const start = aim();
  game.key('ArrowRight');
  game.run(0.1);
  const tapped = aim();
  expect(tapped).toBeGreaterThan(start);
  expect(tapped).toBeLessThan(start + 5);
  hold('ArrowRight', 1.5);
  expect(aim()).toBeGreaterThan(tapped + 300);

  document.querySelector<HTMLElement>('[aria-label="Pause"]')?.focus();
  game.key('ArrowLeft');
  expect(game.focused()).toBe('Fire');
});

test('Enter fires as often as it is pressed, however quickly', async () => {
  game = await launchTurtleKnock();
  buyPlay(game);
  game.run(0.5);
  for (let press = 0; press < 3; press += 1) {
    game.key('Enter');
    game.run(0.2);
  }
  expect(game.data.remainingShots).toBe(2);
});

test.each([
  { cheatsEnabled: false, wins: false, why: 'for a child' },
  { cheatsEnabled: true, wins: true, why: 'for developers, who want to see the later levels' },
])('Space wins a level: $wins, $why', async ({ cheatsEnabled, wins }) => {
  game = await launchTurtleKnock({ props: { ...props, cheatsEnabled } });
  buyPlay(game);
  game.key(' ');
  game.run(1);
  expect(game.engine.hasEntity(popupButton('Exit'))).toBe(wins);
});
