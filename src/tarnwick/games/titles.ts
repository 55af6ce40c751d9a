/** What every page calls a game, by the code of its view. */
export const gameTitles = {
  fc: 'Look, Say, Cover, Write',
  smc: 'Find the Vaveriza',
  fw: 'Bubbles',
  mem: 'Memory Game',
  ss: 'Vaveriza School',
  fwm: 'Feed the Word Monster',
  sw: 'Abra Crab Dabra',
  wb: 'Cannon Chaos',
  cp: 'Code Phrase',
  stw: 'Spell This Word',
  st: 'Sound Train',
  wam: 'Whack-a-Munk',
  mc: 'Monster Chef',
} as const;
