const twoDigits = (value: number) => String(value).padStart(2, '0');

/** 65 is "01:05"; from an hour on the hours stand in front: "01:02:05". */
export function formatSeconds(time: number | string) {
  const seconds = typeof time === 'number' ? Math.round(time) : Number.parseInt(time, 10) || 0;
  const hours = Math.floor(seconds / 3600);
  const parts = [Math.floor(seconds / 60) % 60, seconds % 60];
  return (hours > 0 ? [hours, ...parts] : parts).map(twoDigits).join(':');
}
