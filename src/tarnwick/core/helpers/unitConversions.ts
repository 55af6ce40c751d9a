export const degreesToRadians = (degrees: number) => (degrees * Math.PI) / 180;
export const radiansToDegrees = (radians: number) => (180 * radians) / Math.PI;
export const minutesToSeconds = (minutes: number) => 60 * minutes;
export const minutesToMilliseconds = (minutes: number) => 60_000 * minutes;
export const poundsToKilos = (pounds: number) => 0.453592 * pounds;
export const kilosToPounds = (kilos: number) => 2.20462 * kilos;
export const cmToInches = (cm: number) => 0.393701 * cm;
export const inchesToCm = (inches: number) => 2.54 * inches;
