import { colourNames } from './colourNames';

/** Red, green and blue from 0 to 255. */
export type Rgb = { r: number; g: number; b: number; a?: number };
/** The hue in degrees, saturation and lightness from 0 to 1 or in percent; they come back from 0 to 1. */
export type Hsl = { h: number; s: number; l: number; a?: number };
/** "#0c9ce5", "0x0c9ce5", "white", a 24-bit number or a record. */
export type Colour = string | number | Rgb | Hsl;

const hexOf = (value: number) => Math.round(value).toString(16).padStart(2, '0');
const sixDigits = (value: number) => value.toString(16).padStart(6, '0');

export function zeroHexToHashHex<T>(colour: T): T | string {
  if (typeof colour === 'number') return `#${sixDigits(colour)}`;
  return typeof colour === 'string' ? colour.replace('0x', '#') : colour;
}

function readText(text: string): Rgb {
  const name = text.trim().toLowerCase();
  const hex = (colourNames[name] ?? name).replace(/^#([0-9a-f])([0-9a-f])([0-9a-f])$/, '#$1$1$2$2$3$3');
  if (!/^#[0-9a-f]{6}$/.test(hex)) throw new Error(`Not a colour: ${text}`);
  const value = Number.parseInt(hex.slice(1), 16);
  return { r: value >> 16, g: (value >> 8) & 255, b: value & 255, a: 1 };
}

/** A springy tween shoots a little past 1: that is no percentage yet. */
const shareOf = (value: number) => Math.min(value < 2 ? value : value / 100, 1);
const clamped = ({ h, s, l, a = 1 }: Hsl) => ({ h, s: shareOf(s), l: shareOf(l), a });

function hslToRgb(colour: Hsl): Required<Rgb> {
  const { h, s, l, a } = clamped(colour);
  const reach = s * Math.min(l, 1 - l);
  const channel = (offset: number) => {
    const place = (((offset + h / 30) % 12) + 12) % 12;
    return Math.round(255 * (l - reach * Math.max(-1, Math.min(place - 3, 9 - place, 1))));
  };
  return { r: channel(0), g: channel(8), b: channel(4), a };
}

export function toRgb(colour: Colour): Required<Rgb> {
  const read = zeroHexToHashHex(colour);
  if (typeof read === 'object' && 'h' in read) return hslToRgb(read);
  return { a: 1, ...(typeof read === 'object' ? read : readText(String(read))) };
}
export const createColour = toRgb;

export function toHsl(colour: Colour): Required<Hsl> {
  if (typeof colour === 'object' && 'h' in colour) return clamped(colour);
  const rgb = toRgb(colour);
  const [r, g, b] = [rgb.r / 255, rgb.g / 255, rgb.b / 255];
  const [low, high] = [Math.min(r, g, b), Math.max(r, g, b)];
  const [range, l] = [high - low, (high + low) / 2];
  if (range === 0) return { h: 0, s: 0, l, a: rgb.a };
  const sector = high === r ? (g - b) / range : high === g ? 2 + (b - r) / range : 4 + (r - g) / range;
  return { h: (sector * 60 + 360) % 360, s: range / (1 - Math.abs(2 * l - 1)), l, a: rgb.a };
}

const sixDigitsOf = (colour: Colour) => {
  const { r, g, b } = toRgb(colour);
  return hexOf(r) + hexOf(g) + hexOf(b);
};
export const toHashHex = (colour: Colour) => `#${sixDigitsOf(colour)}`;
export const toZeroHex = (colour: Colour) => `0x${sixDigitsOf(colour)}`;

export function isGrey(colour: Colour) {
  const { r, g, b } = toRgb(colour);
  return r === g && g === b;
}

export const convertDecimalToHex = (value: number) => value.toString(16);
export const convertHexToDecimal = (hex: string) => Number.parseInt(hex, 16);

const randomColour = () => sixDigits(Math.floor(Math.random() * 0xffffff));
export const randomHashHexColour = () => `#${randomColour()}`;
export const randomZeroHexColour = () => `0x${randomColour()}`;

/** The way between two hues that is shorter round the circle: where it starts and how far it turns. */
export function shortestTurn(from: number, to: number) {
  const ways = [
    { start: from, turn: to - from },
    { start: from + 360, turn: to - (from + 360) },
    { start: from, turn: to + 360 - from },
  ];
  return ways.reduce((best, way) => (Math.abs(way.turn) < Math.abs(best.turn) ? way : best));
}

function blend(from: Colour, to: Colour, fraction: number): Hsl {
  const [start, end] = [toHsl(from), toHsl(to)];
  if (isGrey(from)) start.h = end.h;
  if (isGrey(to)) end.h = start.h;
  const h = start.h + shortestTurn(start.h, end.h).turn * fraction;
  return {
    h: h < 0 ? h + 360 : h,
    s: start.s + (end.s - start.s) * fraction,
    l: start.l + (end.l - start.l) * fraction,
  };
}

/** The colour at a place from 0 to 100 on a gradient of colours that are spread evenly. */
export function blendColours(colours: readonly Colour[], percent: number): Colour {
  const last = colours[colours.length - 1] as Colour;
  if (colours.length === 1) return toHsl(last);
  const step = 100 / (colours.length - 1);
  const place = percent / step;
  const index = Math.floor(place);
  if (place < 0 || index >= colours.length - 1) return last;
  const colour = colours[index] as Colour;
  return place === index ? toHsl(colour) : blend(colour, colours[index + 1] as Colour, place - index);
}
