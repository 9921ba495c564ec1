import { spawnSync } from 'node:child_process';
import { chmodSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';

const folder = mkdtempSync(join(tmpdir(), 'tools-'));
afterAll(() => rmSync(folder, { recursive: true }));

/** In the place of Expo's own: tells what it is asked to do, and what the phone's app would hear. */
const EXPO = `#!/usr/bin/env node
const { EXPO_PUBLIC_BRAND: brand, EXPO_PUBLIC_STAND_IN: origin } = process.env;
const [command, , port] = process.argv.slice(2);
fetch(origin + '/portal/utility/app-config-merge').then(({ status }) => {
  console.log(['EXPO', command, brand, status, port].join(' '));
  process.exit(command.startsWith('run') ? 3 : 0);
});
`;

test('project, script and back end of a phone’s trial are for one brand, whatever else runs', () => {
  const expo = join(folder, 'expo');
  writeFileSync(expo, EXPO);
  chmodSync(expo, 0o755);
  const env = { ...process.env, HOST: undefined, BRAND: 'RV', PATH: [folder, process.env.PATH].join(delimiter) };
  const { stdout, status } = spawnSync(process.execPath, ['scripts/phone.ts', 'android'], { env, encoding: 'utf8' });
  expect(stdout.match(/EXPO .*/g)).toEqual([
    'EXPO prebuild RV 200 --platform',
    expect.stringMatching(/^EXPO run:android RV 200 \d{4}$/),
  ]);
  expect(status).toBe(3);
});
