import { ProtectedStorageAsync } from './ProtectedStorageAsync';

/** Notes that something happens now, for the runs that follow. */
export const noteTime = (key: string): Promise<boolean> => ProtectedStorageAsync.setItem(key, String(Date.now()));

/** Whether it has happened in the last milliseconds. One that lies in the future is from before the clock was set back. */
export async function hasHappenedWithin(key: string, milliseconds: number): Promise<boolean> {
  const time = await ProtectedStorageAsync.getItem(key);
  return time !== '' && Math.abs(Date.now() - Number(time)) < milliseconds;
}
