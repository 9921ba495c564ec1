const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "05:07", and from an hour on "1:05:07". */
export function clockText(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  const rest = `${twoDigits(Math.floor(seconds / 60) % 60)}:${twoDigits(seconds % 60)}`;
  return hours > 0 ? `${hours}:${rest}` : rest;
}

/** The time since a start. One that is missing or still ahead gives "00:00". */
export function getTimerFromDate(startedAt = '', now = Date.now()): string {
  const elapsed = now - Date.parse(startedAt);
  return clockText(elapsed > 0 ? Math.floor(elapsed / 1000) : 0);
}
