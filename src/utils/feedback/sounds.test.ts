import { createAudioPlayer } from 'expo-audio';

import { logError } from '@/core/errors/logError';
import { SOUND_FILES } from '@/platform/sound';

import { handleSound } from '.';

jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn() }));
jest.mock('@/core/errors/logError');

type Status = { playing?: boolean; didJustFinish?: boolean; error?: string };

let report: (status: Status) => void;
const player = {
  loop: false,
  play: jest.fn(),
  remove: jest.fn(),
  addListener: (_event: string, listener: typeof report) => {
    report = listener;
    return { remove: jest.fn() };
  },
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.mocked(createAudioPlayer).mockReturnValue(player as never);
});
afterEach(() => jest.useRealTimers());

const url = 'https://sounds.example/ding.mp3';

test.each([
  [undefined, SOUND_FILES.reward],
  // The type has a value when none is given, and goes before the address.
  [{ url }, SOUND_FILES.reward],
  [{ type: 'slot', url }, SOUND_FILES.slot],
  [{ type: null, url }, url],
  [{ type: 'thunder', url }, null],
  [{ type: '' }, null],
])('%j plays %j', (sound, source) => {
  handleSound(sound);
  expect(jest.mocked(createAudioPlayer).mock.calls).toEqual(source === null ? [] : [[source]]);
});

test('a sound ends by itself, or after its duration', () => {
  handleSound({ type: 'slot' });
  report({ playing: true });
  expect(player.remove).not.toHaveBeenCalled();
  report({ didJustFinish: true });
  expect(player.remove).toHaveBeenCalledTimes(1);

  handleSound({ duration: 3000 });
  expect(player.loop).toBe(true);
  jest.advanceTimersByTime(9000);
  report({ playing: true });
  report({ didJustFinish: true, playing: true });
  jest.advanceTimersByTime(2999);
  expect(player.remove).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1);
  expect(player.remove).toHaveBeenCalledTimes(2);
});

test.each([
  [{ type: 'slot' }, 0],
  [{ type: '', url }, 1],
])('%j that cannot be loaded is logged %i times', async (sound, times) => {
  handleSound(sound);
  report({ error: 'Not found' });
  await Promise.resolve();
  await Promise.resolve();
  expect(player.remove).toHaveBeenCalled();
  expect(logError).toHaveBeenCalledTimes(times);
});
