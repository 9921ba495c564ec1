/** The folders of the app from the ground up: a folder imports only from those before it. */
export const HOUSE = [
  'src/platform',
  'src/core',
  'src/config',
  'src/utils',
  'src/lumo/src',
  'src/session',
  'src/stores',
  'src/actions',
  'src/navigation',
  'src/widgets',
  'src/shared',
  'src/screens',
  'src/packages',
  'BaseApp',
] as const;

/** Folders whose subfolders are neighbours that don't know each other. */
const HOUSES_OF_FEATURES: readonly string[] = ['src/screens', 'src/packages'];
/** Folders that stand beside the app; only its tests and each other use them. */
const WORKSHOPS = ['backend', 'e2e', 'lint', 'scripts', 'testing'] as const;

interface Place {
  /** The floor: a folder of HOUSE. */
  floor: string;
  /** What imports relatively within itself: a feature, or the whole floor. */
  home: string;
}

function placeOf(path: string): Place | null {
  const floor = HOUSE.find((folder) => path === folder || path.startsWith(`${folder}/`));
  if (!floor) return null;
  const feature = path.slice(floor.length + 1).split('/')[0];
  return { floor, home: HOUSES_OF_FEATURES.includes(floor) && feature ? `${floor}/${feature}` : floor };
}

function resolve(file: string, specifier: string): string | null {
  if (specifier.startsWith('@/')) return `src/${specifier.slice(2)}`;
  if (specifier.startsWith('@testing/')) return `testing/${specifier.slice(9)}`;
  if (!specifier.startsWith('.')) return null;
  const parts = file.split('/').slice(0, -1);
  for (const step of specifier.split('/')) {
    if (step === '..') parts.pop();
    else if (step !== '.') parts.push(step);
  }
  return parts.join('/');
}

const isTest = (file: string) => /\.test\.tsx?$/.test(file);
const isFeature = (place: Place) => HOUSES_OF_FEATURES.includes(place.floor);

/** What is wrong with `file` importing `specifier`, and what to do instead; null when it may. Paths are relative to the project. */
export function importFault(file: string, specifier: string): string | null {
  const target = resolve(file, specifier);
  const from = placeOf(file);
  if (!target || !from) return null;

  const workshop = WORKSHOPS.find((folder) => target === folder || target.startsWith(`${folder}/`));
  if (workshop) {
    if (isTest(file)) return null;
    return `${workshop}/ is not part of what customers install. Only tests may import it; move what the app needs into src/.`;
  }

  const to = placeOf(target);
  if (!to) return null;
  if (isFeature(from) && isFeature(to) && from.home !== to.home) {
    return `A feature doesn't reach into another one (${to.home}), so that each can change alone. Open it by its screen name or an app action, or move what both need below the features.`;
  }
  const [fromRank, toRank] = [HOUSE, HOUSE].map((house, i) => house.indexOf((i ? to : from).floor as never));
  if (toRank! > fromRank!) {
    return `${from.floor} lies below ${to.floor} and must not know it, or the two could only change together. Let ${to.floor} hand over what is needed (a parameter, a registered function), or move the shared piece down.`;
  }
  const sameHome = from.home === to.home;
  if (sameHome && specifier.startsWith('@/')) {
    return `Inside ${from.home} import relatively, so that the folder can be moved as one.`;
  }
  if (!sameHome && specifier.startsWith('.') && to.floor !== 'BaseApp') {
    return `Import from another folder by "@/${target.replace(/^src\//, '')}", so that the line says where it leads.`;
  }
  return null;
}
