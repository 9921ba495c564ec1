// Runs scripts/<command>.ts on any machine with Node 20 or newer: installs what is missing, then goes on with the
// project's own Node, which reads TypeScript.
import { spawn, spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { isInstalled } from './installed.cjs';

const root = dirname(dirname(fileURLToPath(import.meta.url)));
const bin = join(root, 'node_modules', '.bin');
const isWindows = process.platform === 'win32';
const [command, ...words] = process.argv.slice(2);

function readPackages(file) {
  try {
    return JSON.parse(readFileSync(join(root, file), 'utf8'));
  } catch {
    return null;
  }
}

if (!isInstalled(readPackages('package-lock.json'), readPackages('node_modules/.package-lock.json'))) {
  console.log('Installing packages. This takes about a minute.');
  const { status } = spawnSync('npm', ['ci', '--loglevel=error'], { cwd: root, stdio: 'inherit', shell: isWindows });
  if (status !== 0) process.exit(status ?? 1);
}

const ownNode = join(bin, 'node');
const node = spawnSync(ownNode, ['--version']).status === 0 ? ownNode : process.execPath;
if (node !== ownNode && !process.features.typescript) {
  console.error(
    `The project has no Node of its own for this machine, and ${process.version} is too old: install Node 24.`,
  );
  process.exit(1);
}

// A group of its own, so that all it ever starts can be ended at once.
const child = spawn(node, ['--import', './scripts/leash.mjs', `scripts/${command}.ts`, ...words], {
  cwd: root,
  detached: !isWindows,
  stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
  env: {
    ...process.env,
    PATH: [dirname(node), bin, process.env.PATH].join(delimiter),
    NODE_OPTIONS: `${process.env.NODE_OPTIONS ?? ''} --disable-warning=MODULE_TYPELESS_PACKAGE_JSON`,
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    // One cache for all brands: Expo files each entry by the settings that went into it.
    EXPO_METRO_CACHE_OUTPUT_DIR: join(root, '.cache', 'metro'),
  },
});

function end(signal) {
  try {
    process.kill(isWindows ? Number(child.pid) : -Number(child.pid), signal);
  } catch {
    // All have ended by themselves.
  }
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => end(signal));

// npm hands a signal to the shell that it put between, and that shell dies without handing it on.
const shell = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === shell || end('SIGTERM'), 500).unref();

child.on('exit', (code) => {
  end('SIGTERM');
  process.exitCode = code ?? 1;
});
