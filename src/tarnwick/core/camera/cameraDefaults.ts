export const DEFAULT_WIDTH = 1024;
export const DEFAULT_HEIGHT = 768;
export const DEFAULT_X = 0;
export const DEFAULT_Y = 0;
