import { noop } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { address, amount, record, text } from '@/core/shape';
import { playSound, SOUND_FILES } from '@/platform/sound';

/** Each is a file that the app carries. */
export const SoundTypes = { REWARD: 'reward', SLOT: 'slot', YULANI: 'yulani' } as const satisfies Record<
  string,
  keyof typeof SOUND_FILES
>;

interface ISound {
  /** Goes before `url`: only an empty type lets the address play. */
  type?: string | null;
  url?: string;
  /** In milliseconds; the sound is repeated until they are over. */
  duration?: number;
}

/** Null is an empty type, too. */
const soundType = (input: unknown) => text(input === null ? '' : input);
export const sound = record({ type: soundType, url: address, duration: amount });

const location = 'src/utils/feedback/sounds';

const isOwnSound = (type: string | null): type is keyof typeof SOUND_FILES =>
  type !== null && Object.hasOwn(SOUND_FILES, type);

/** Plays a sound that the back end names, such as the one of a reward. */
export function handleSound(asked?: ISound | null): void {
  const { type = SoundTypes.REWARD, url = '', duration = 0 } = asked ?? {};
  try {
    if (isOwnSound(type)) {
      // Without it the app is only quieter.
      playSound(SOUND_FILES[type], duration).catch(noop);
    } else if (!type && url) {
      playSound(url, duration).catch((error: unknown) =>
        logError(error, { context: 'playSoundFromNetwork', location, parsedData: url }),
      );
    }
  } catch (error) {
    logError(error, { context: 'hanldeSound', location, parsedData: type ?? '' });
  }
}
