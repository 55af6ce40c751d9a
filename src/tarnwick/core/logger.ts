import { SHOW_TARNWICK_LOG_LINES, TARNWICK_LOG_LEVEL } from '../../settings';

export const isProd: boolean = import.meta.env.PROD;

export const ERROR = 0;
export const WARN = 1;
export const INFO = 2;
export const VERBOSE = 3;
export const DEBUG = 4;
export const SILLY = 5;
const levels: Record<string, number> = {
  error: ERROR,
  warn: WARN,
  info: INFO,
  verbose: VERBOSE,
  debug: DEBUG,
  silly: SILLY,
};

/** An unknown name gives no level: then only errors print. */
export const getLogLevel = (name = TARNWICK_LOG_LEVEL): number | undefined =>
  name ? levels[name.toLowerCase()] : ERROR;
export const showLogLines = () => SHOW_TARNWICK_LOG_LINES;

const prints = (level: number) => !isProd && (getLogLevel() ?? -1) >= level;

export const GREEN = 'green';
export const RED = 'red';
export const BLUE = 'blue';
export const YELLOW = 'yellow';
export const PURPLE = 'purple';
const backgrounds: Record<string, string> = {
  [GREEN]: '#c1e060',
  [BLUE]: '#77d5df',
  [RED]: '#e54545',
  [YELLOW]: '#eeb665',
  [PURPLE]: '#a159d3',
};

/** The place in the code that wrote the line, when such places are asked for. */
function callingPlace() {
  if (isProd || !showLogLines()) return [];
  const lines = (new Error().stack ?? '').split('\n').map((line) => line.trim());
  const line = lines[lines[0] === 'Error' ? 3 : 2] ?? '';
  return [line.slice(line.lastIndexOf('/') + 1).replace(')', '')];
}

export function logStyled(text: string, style?: string) {
  const background = style && backgrounds[style];
  const [colour, behind] = background ? ['White', background] : ['Black', 'White'];
  console.log(`%c${text}`, `color:${colour}; background-color: ${behind};`);
}

const styledFrom = (level: number, style: string) => (text: string) => {
  if (prints(level)) logStyled(text, style);
};
export const logStyledError = (text: string) => logStyled(text, RED);
export const logStyledWarning = styledFrom(WARN, YELLOW);
export const logStyledInfo = styledFrom(INFO, BLUE);
export const logStyledSuccess = styledFrom(DEBUG, GREEN);
export const logStyledStart = styledFrom(DEBUG, GREEN);
export const logStyledEnd = styledFrom(DEBUG, PURPLE);

export function logBigBreak(...values: unknown[]) {
  if (prints(DEBUG)) console.log('-'.repeat(28), ...values);
}
export function logSmallBreak(...values: unknown[]) {
  if (prints(DEBUG)) console.log('...', ...values);
}
export function logZoidberg() {
  if (prints(DEBUG)) console.log('(V)(;,,;)(V)');
}

/** For looking into something while developing: always prints, but not in production. */
export function log(...values: unknown[]) {
  if (!isProd) console.log(...values, ...callingPlace());
}
export function logInfo(...values: unknown[]) {
  if (prints(INFO)) console.log(...values, ...callingPlace());
}
/** Told of every warning, also of those that do not print: tests listen here. */
export const warningWatchers = new Set<(...values: unknown[]) => void>();
export function logWarning(...values: unknown[]) {
  for (const watch of warningWatchers) watch(...values);
  if (prints(WARN)) console.warn(...values, ...callingPlace());
}
export function logError(...values: unknown[]) {
  console.error(...values, ...callingPlace());
}
