// Starts the app in the browser with its stand-in back end, and ends both together.
import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import { setTimeout as wait } from 'node:timers/promises';

import { BRANDS } from '../backend/data/brands.ts';
import { BRAND_CODES, readBrand } from './brand.ts';
import { freePortFrom, isFree } from './ports.ts';

/** What Expo says at every start. */
const CHATTER = /^(Starting |React Compiler |Waiting on |Logs for |$)/;

const brand = readBrand(process.env.BRAND);
/**
 * Without PORT this is NaN, which is falsy like 0, so both lead to the search for a free port from
 * 8081 instead of the check.
 */
const wantedPort = Number(process.env.PORT);
if (wantedPort && !(await isFree(wantedPort))) {
  console.error(`Port ${wantedPort} is taken. Choose another one, or none: PORT=3000 npm start`);
  process.exit(1);
}
const port = wantedPort || (await freePortFrom(8081));
// Of two brands that are started at once, neither may get the other's.
const standInPort = await freePortFrom(port + 1000);
/**
 * The search for this port starts 1000 above the app's: with the app on 8081 it begins at 9081.
 */
const standInAddress = `http://localhost:${standInPort}`;
const watched = ['--watch', '--watch-preserve-output', 'scripts/standIn.ts', String(standInPort)];
const standIn = spawn(process.execPath, watched, { stdio: ['ignore', 'inherit', 'inherit'] });
// A child process can outlive its parent, so each way out of this script has to pass through the
// exit event.
process.on('exit', () => standIn.kill());

/**
 * Order matters in `env`: a developer's own variables override the three settings before them,
 * while the brand read above comes last and wins over one from the shell.
 */
const app = spawn('expo', ['start', '--port', String(port)], {
  env: {
    EXPO_PUBLIC_STAND_IN: standInAddress,
    EXPO_PUBLIC_GALLERY: '1',
    EXPO_PUBLIC_KEEP_CONSOLE: '1',
    ...process.env,
    EXPO_PUBLIC_BRAND: brand,
  },
  stdio: ['ignore', 'pipe', 'inherit'],
  shell: process.platform === 'win32',
});
createInterface({ input: app.stdout }).on('line', (line) => {
  if (!CHATTER.test(line)) console.log(line);
});
// The code is null when a signal ended Expo, which counts as a failure.
app.on('exit', (code) => process.exit(code ?? 1));
process.on('SIGINT', () => process.exit(0));

const address = `http://localhost:${port}`;
// A refused connection becomes null and is tried again after 100 ms, while a response of whatever
// status ends the wait. If Expo quits first, its exit handler ends the script and this loop with
// it.
while (!(await fetch(`${address}/status`).catch(() => null))) await wait(100);

const others = BRAND_CODES.filter((code) => code !== brand).map(
  (code) => `BRAND=${code} npm start (${BRANDS[code].name})`,
);
console.log(`
  ${BRANDS[brand].name}: ${address}
  Its stand-in back end: ${standInAddress}

  Other brands: ${others.join(', ')}
  Ctrl-C ends it.
`);
