import { type AudioSource, createAudioPlayer } from 'expo-audio';

/** The sounds that the app carries. */
export const SOUND_FILES: Readonly<Record<'reward' | 'slot' | 'yulani', number>> = {
  reward: require('./files/reward.wav'),
  slot: require('./files/slot.wav'),
  yulani: require('../notifications/sounds/yulani.wav'),
};

/**
 * Plays a sound once, or over and over for `duration` milliseconds, and frees what it took. Resolves at the end, and
 * rejects when the sound can't be had.
 */
export function playSound(source: AudioSource, duration = 0): Promise<void> {
  return new Promise((resolve, reject) => {
    const player = createAudioPlayer(source);
    let stopTimer: ReturnType<typeof setTimeout> | undefined;
    const end = (settle: () => void) => {
      clearTimeout(stopTimer);
      updates.remove();
      player.remove();
      settle();
    };
    const updates = player.addListener('playbackStatusUpdate', ({ playing, didJustFinish, error }) => {
      if (error) end(() => reject(new Error(error)));
      else if (didJustFinish && !duration) end(resolve);
      else if (playing && duration) stopTimer ??= setTimeout(() => end(resolve), duration);
    });
    player.loop = duration > 0;
    player.play();
  });
}
