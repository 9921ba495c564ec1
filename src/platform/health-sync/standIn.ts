import AsyncStorage from '@react-native-async-storage/async-storage';

import { useHealthSetup } from './healthSetup';
import { inTurn } from './inTurn';
import type { IHealthService } from './types';

const CONNECTED_ID = 'health_stand_in_user';
const STEPS_A_MINUTE = 6;

function readySetup() {
  const setup = useHealthSetup.getState();
  if (!setup.isConfigured) throw new Error('The health-data service is not configured.');
  return setup;
}

async function tell(userId: string, what: string, data: object = {}): Promise<void> {
  const { standInAddress, settings } = readySetup();
  const { ok, status } = await fetch(`${standInAddress}/users/${encodeURIComponent(userId)}/${what}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ ...data, environment: settings?.environment }),
  });
  // fetch rejects only when no answer comes, so a refusal by status has to be turned into a
  // failure here.
  if (!ok) throw new Error(`The health-data service answered ${status}.`);
}

async function connectedUser(): Promise<string> {
  const userId = await AsyncStorage.getItem(CONNECTED_ID);
  if (!userId) throw new Error('Nobody is connected to the health-data service.');
  return userId;
}

/**
 * Takes no turn of its own, because connect calls it from within one: queued there, it would wait
 * for the very turn that waits for it.
 */
async function disconnect(): Promise<void> {
  const userId = await AsyncStorage.getItem(CONNECTED_ID);
  if (!userId) return;
  // First, so that nothing more is sent for them even if the service can't be told.
  await AsyncStorage.removeItem(CONNECTED_ID);
  await tell(userId, 'disconnect');
}

/** Plays a phone whose owner agrees to everything and walks all day at one pace. */
export const healthService: IHealthService = {
  connect: (userId) =>
    inTurn(async () => {
      if ((await AsyncStorage.getItem(CONNECTED_ID)) !== userId) await disconnect();
      await tell(userId, 'connect');
      // Stored only once the service has accepted, so after a failed change of customer nobody is
      // connected.
      await AsyncStorage.setItem(CONNECTED_ID, userId);
    }),
  connectedId: () => inTurn(() => AsyncStorage.getItem(CONNECTED_ID)),
  requestPermissions: async () => readySetup().canRead,
  syncTodaySteps: () =>
    inTurn(async () => {
      const now = new Date();
      // At 10:30 this gives (600 + 30 + 1) * 6 = 3786. The added minute makes it 6 at midnight,
      // not 0.
      const steps = (now.getHours() * 60 + now.getMinutes() + 1) * STEPS_A_MINUTE;
      await tell(await connectedUser(), 'steps', { steps });
      return steps;
    }),
  enableBackgroundSync: () => inTurn(async () => tell(await connectedUser(), 'background-sync')),
  disconnect: () => inTurn(disconnect),
};
