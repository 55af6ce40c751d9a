/** The container of all that scrolls: pobs, boat and scenery stand in its pixels. */
export const GAME_WORLD = 'gameWorld';
export const GAME_CANNON = 'gameCannon';

/** From the back. Those of the world's children count from the world's own, 1. */
export const layers = {
  BG: 1,
  PARALLAX_MID: 50,
  FLOATER: 60,
  CLOUD: 75,
  PARALLAX_FORE: 100,
  WATER: 150,
  FLIGHT_DOT: 225,
  POB: 250,
  CANNONBALL: 300,
  CANNON: 350,
  BOAT: 400,
  EFFECTS: 450,
  WATER_OVERLAY: 450,
  SWIMMER: 460,
  WATER_SEAWEED: 470,
  WATER_SURFACE: 500,
  FLOATING_POINTS: 550,
  CROSSHAIR: 600,
  POINTER_HIT_TEST: 700, // below the toolbar, and what a pause leaves over the game for a moment
  UI: 1000,
};

/** About which the barrel turns, in world pixels. */
export const CANNON_X_POS = 60;
export const CANNON_Y_POS = 555;

export const WATER_Y_POS = 593;
export const SEAFLOOR_Y = 768;

export const SFX_VOLUME = 0.8;

/** What a tablet aims and fires with; places from the left, the right and the bottom of the stage. */
export const RING = { size: 220, x: 100, bottom: 5 };
export const FIRE_BUTTON = { size: 130, right: 145, bottom: 50 };
