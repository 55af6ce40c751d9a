import { type Sprite, Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import type { SkeletonFile } from './file';
import { createArm } from './fixtures';

const HAND = 1;

test('bones carry each other, with y upwards and turns anticlockwise', () => {
  const { puppet, placeOf } = createArm();
  expect(placeOf(HAND)).toEqual([100, -50]);
  puppet.setAnimation(0, 'raise', false);
  puppet.advance(0.5);
  expect(placeOf(HAND)).toEqual([71, -121]);
  puppet.advance(9);
  expect(placeOf(HAND)).toEqual([0, -150]); // the last pose holds
});

test('later tracks lie over earlier ones, and timeScale counts for all', () => {
  const { puppet, placeOf } = createArm();
  puppet.timeScale = 0.5;
  puppet.setAnimation(0, 'raise', false);
  puppet.setAnimation(1, 'wave', false);
  puppet.advance(0.9);
  expect(placeOf(HAND)).toEqual([76, -115]);
  puppet.advance(1.1);
  expect(placeOf(HAND)).toEqual([-20, -150]); // the hand stepped aside at once
});

test.each([
  {
    play: ({ puppet }) => puppet.setAnimation(0, 'raise', true),
    seconds: [1.5, 1],
    news: [
      ['0 raise starts', 'clap 1', 'clap 7loud', '0 raise ends', 'clap 1'],
      ['clap 7loud', '0 raise ends', 'clap 1'],
    ],
    why: 'a loop ends again and again',
  },
  {
    play({ puppet }) {
      puppet.setAnimation(0, 'wave', false);
      puppet.addAnimation(0, 'raise', false, 0);
    },
    seconds: [0.4, 0.2, 0.8, 0.2],
    news: [
      ['0 wave starts'],
      ['0 wave ends', '0 raise starts', 'clap 1'],
      [],
      ['clap 7loud', '0 raise ends'],
    ],
    why: 'without a delay the next waits for the end',
  },
  {
    play({ puppet }) {
      puppet.setAnimation(0, 'raise', true);
      puppet.addAnimation(0, 'wave', false, 0.3);
    },
    seconds: [0.2, 0.2, 0.5],
    news: [['0 raise starts', 'clap 1'], ['0 wave starts'], ['0 wave ends']],
    why: 'a delay counts from the start of the one before',
  },
  {
    play({ puppet }) {
      puppet.setAnimation(2, 'raise', false);
      puppet.skipToEnd(2);
    },
    seconds: [0, 1],
    news: [['2 raise starts', 'clap 1', 'clap 7loud', '2 raise ends'], []],
    why: 'a jump to the end tells all on its way',
  },
] satisfies {
  play(arm: ReturnType<typeof createArm>): void;
  seconds: number[];
  news: string[][];
  why: string;
}[])('news: $why', ({ play, seconds, news }) => {
  const arm = createArm();
  play(arm);
  for (const [index, step] of seconds.entries()) {
    arm.puppet.advance(step);
    expect(arm.news()).toEqual(news[index]);
  }
});

test('one animation fades into the next, an interrupted fade too', () => {
  const { puppet, placeOf } = createArm();
  puppet.setFade('raise', 'rest', 1);
  puppet.setAnimation(0, 'raise', false);
  puppet.advance(1);
  puppet.setAnimation(0, 'rest', false);
  puppet.advance(0);
  expect(placeOf(HAND)).toEqual([0, -150]);
  puppet.advance(0.5);
  expect(placeOf(HAND)).toEqual([71, -121]);
  puppet.advance(0.5);
  expect(placeOf(HAND)).toEqual([100, -50]);
});

test('slots: skins, pictures, colours, and what is hidden stays hidden', () => {
  const { puppet } = createArm({
    animations: {
      change: { slots: { palm: { attachment: [{ name: null }, { time: 0.5, name: 'blue' }] } } },
    },
  });
  const palm = puppet.getChildAt(HAND);
  const pictureOf = () => palm.getChildAt<Sprite>(0).texture;
  const own = pictureOf();
  puppet.setSkin('gloved');
  puppet.advance(0);
  expect(pictureOf()).not.toBe(own);

  puppet.replacePicture('palm', Texture.WHITE);
  puppet.replacePicture('no such slot', Texture.WHITE);
  puppet.advance(0);
  expect(pictureOf()).toBe(Texture.WHITE);
  expect(palm.getSize()).toEqual({ width: 20, height: 20 }); // in the box of the old one

  puppet.tintAllSlots(0xff0000);
  puppet.tintSlot('palm', 0x00ff00);
  puppet.advance(0);
  expect(puppet.children.map(({ tint }) => tint)).toEqual([0xff0000, 0x00ff00]);
  puppet.setSkin('gloved');
  puppet.advance(0);
  expect(
    puppet.children.map(({ tint }) => tint),
    'a skin begins as it was drawn',
  ).toEqual([0xffffff, 0xffffff]);
  expect(pictureOf()).not.toBe(Texture.WHITE);

  puppet.setAnimation(0, 'change', false);
  puppet.advance(0.1);
  expect(palm.visible).toBe(false);
  puppet.advance(0.5);
  expect(palm.visible).toBe(true);
  puppet.showSlot('palm', false);
  puppet.advance(0.1);
  expect(palm.visible).toBe(false);
});

test('a picture over two limbs bends with both', () => {
  const trousers: Partial<SkeletonFile> = {
    bones: [
      { name: 'root' },
      { name: 'legL', parent: 'root', x: -25, y: 50 },
      { name: 'legR', parent: 'root', x: 25, y: 50 },
    ],
    slots: [{ name: 'trousers', bone: 'root', attachment: 'red' }],
    skins: [
      {
        name: 'default',
        attachments: { trousers: { red: { y: 25, width: 100, height: 50, halves: ['legL', 'legR'] } } },
      },
    ],
    animations: { kick: { bones: { legR: { rotate: [{ value: 90 }] } } } },
  };
  const { puppet } = createArm(trousers);
  const legs = () =>
    puppet.children[0]?.children.map((leg) => {
      const { left, right, top, bottom } = leg.getBounds();
      return [left, right, top, bottom].map((side) => Math.round(side) + 0);
    });
  expect(legs()).toEqual([
    [-50, 0, -50, 0],
    [0, 50, -50, 0],
  ]);
  puppet.replacePicture('trousers', Texture.WHITE);
  puppet.setAnimation(0, 'kick', false);
  puppet.advance(0.1);
  expect(legs()).toEqual([
    [-50, 0, -50, 0],
    [25, 75, -75, -25], // about its hip at 25, -50
  ]);
});
