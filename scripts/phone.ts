// Puts a trial of the app on a phone or simulator, and serves its stand-in back end until Ctrl-C:
// BRAND=RV npm run phone -- android. Further words go to "expo run:android" (or run:ios).
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { networkInterfaces } from 'node:os';

import { createBackend } from '../backend/app.ts';
import { readBrand } from './brand.ts';
import { freePortFrom } from './ports.ts';
import { serve } from './serve.ts';

const [phone = '', ...words] = process.argv.slice(2);
if (phone !== 'android' && phone !== 'ios') {
  console.error('Say for which phone: npm run phone -- android, or on a Mac npm run phone -- ios');
  process.exit(1);
}

/** This computer, as a phone in the same network sees it. */
function findHost(): string {
  const addresses = Object.values(networkInterfaces()).flatMap((it) => it ?? []);
  return addresses.find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost';
}

const brand = readBrand(process.env.BRAND);
const { origin } = await serve(createBackend({ brand }).fetch, await freePortFrom(4010));
const settings = {
  EXPO_PUBLIC_BRAND: brand,
  EXPO_PUBLIC_ENV: 'STAGING',
  EXPO_PUBLIC_STAND_IN: origin.replace('localhost', process.env.HOST ?? findHost()),
};

async function expo(...options: string[]): Promise<void> {
  const env = { ...process.env, ...settings, EXPO_NO_GIT_STATUS: '1' };
  const child = spawn('expo', options, { env, stdio: 'inherit', shell: process.platform === 'win32' });
  const [code] = (await once(child, 'exit')) as [number | null];
  if (code !== 0) process.exit(code ?? 1);
}

console.log(
  `The phone will ask ${settings.EXPO_PUBLIC_STAND_IN}. If it can't: HOST=192.168.1.20 npm run phone -- ${phone}`,
);
await expo('prebuild', '--clean', '--platform', phone);
// On a port of its own: a bundler that runs already has its own brand and back end.
await expo(`run:${phone}`, '--port', String(await freePortFrom(8081)), ...words);
