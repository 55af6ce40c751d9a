import alpha from './alpha';
import animation from './animation';
import assets from './assets';
import bitmapText from './bitmapText';
import camera from './camera';
import child from './child';
import click from './click';
import customCursor from './customCursor';
import debugGuide from './debugGuide';
import dispatch from './dispatch';
import display from './display';
import drag from './drag';
import hitTest from './hitTest';
import htmlText from './htmlText';
import inputText from './inputText';
import layer from './layer';
import loader from './loader';
import maskableByRect from './maskableByRect';
import maskableBySprite from './maskableBySprite';
import mousePress from './mousePress';
import movement from './movement';
import particle from './particle';
import pointerInput from './pointerInput';
import popupManager from './popupManager';
import position from './position';
import render from './render';
import renderFilter from './renderFilter';
import rotation from './rotation';
import scale from './scale';
import soundEffect from './soundEffect';
import spine from './spine';
import svg from './svg';
import text from './text';
import texture from './texture';
import tint from './tint';
import tween from './tween';
import visible from './visible';
import vocalSound from './vocalSound';

export const coreComponents = [
  alpha,
  animation,
  bitmapText,
  camera,
  child,
  click,
  customCursor,
  display,
  debugGuide,
  drag,
  hitTest,
  htmlText,
  inputText,
  layer,
  maskableBySprite,
  maskableByRect,
  mousePress,
  movement,
  particle,
  renderFilter,
  pointerInput,
  popupManager,
  position,
  render,
  rotation,
  scale,
  soundEffect,
  svg,
  texture,
  tint,
  visible,
  vocalSound,
  spine,
  text,
  tween,
  dispatch,
  loader,
  assets,
];
