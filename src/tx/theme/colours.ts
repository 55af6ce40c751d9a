/** The area's colours. Pages name them and repeat no value. */
export const colours = {
  /** Borders of fields and panels, lines of tables. */
  borderBlue: '#a3e0f5',
  blue: '#27afeb',
  /** Warnings and the lowest band. */
  red: '#ff7266',
  orange: '#ffc759',
  green: '#9fe9a1',
  grey: '#a4a4a4',
  lightBlueBg: '#ebf7fb',
  /** Links and chosen values. */
  blueFont: '#04759f',
  greyFont: '#6b6b6b',
  blackFont: '#2a2a2a',
  navyFont: '#1e4e83',
} as const;

/** Under white letters: the ground's own colour, dark enough to read them by. */
export const deep = { blue: '#04567f', red: '#b23325', orange: '#8f5700', green: '#2a7a37' } as const;

/** White letters on a bright ground get its dark edge. */
export const halo = (edge: string) => `0 0 1px ${edge}, 0 0 2px ${edge}, 0 0 3px ${edge}`;
