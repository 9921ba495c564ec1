import { FOLDERS_WITH_OLD_READERS } from './oldReaders.ts';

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

/** Who lends the pieces of `src/shared/`, from the ground up: a piece imports only its own owner's and those before. */
const OWNERS: readonly string[] = [
  'home',
  'onboarding',
  'account',
  'addresses',
  'appointments',
  'assessment',
  'product',
  'checkout',
  'cart',
  'payments',
  'wallet',
  'report',
  'habits',
];

/** They name what lies anywhere in `src/`, so whoever imported one would depend on everything. */
const LISTS_OF_NAMES: readonly string[] = [
  'src/lumo/src/index',
  'src/shared/appHooks',
  'src/shared/sharedUtils',
  'src/screens/account/profile/index',
  'src/screens/cart/cartScreens',
  'src/screens/habit-home/habitScreens',
];

/** Folders whose subfolders are neighbours that don't know each other. */
const HOUSES_OF_FEATURES: readonly string[] = ['src/screens', 'src/packages'];
/** Folders that stand beside the app; only its tests and each other use them. */
const WORKSHOPS = ['backend', 'e2e', 'lint', 'scripts', 'testing'] as const;

interface Place {
  /** The floor: a folder of HOUSE. */
  floor: string;
  /** What imports relatively within itself: a feature, a shared piece, or the whole floor. */
  home: string;
  /** Of a shared piece. */
  owner?: string;
}

const withoutEnding = (path: string) => path.replace(/(\.\w+)+$/, '');
const isListOfNames = (path: string) => LISTS_OF_NAMES.some((list) => [path, `${path}/index`].includes(list));

function placeOf(path: string): Place | null {
  const floor = HOUSE.find((folder) => path === folder || path.startsWith(`${folder}/`));
  if (!floor) return null;
  const [feature, piece = ''] = path.slice(floor.length + 1).split('/');
  if (floor === 'src/shared') return { floor, home: `${floor}/${feature}/${withoutEnding(piece)}`, owner: feature };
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

function sharingFault(from: Place, to: Place, target: string): string | null {
  if (!to.owner || from.home === to.home) return null;
  if (!OWNERS.includes(to.owner))
    return `"${to.owner}" lends nothing yet. Give it its place among the owners in lint/house.ts.`;
  if (target !== to.home) {
    return `A shared piece is imported as a whole, by "@/shared/<owner>/<piece>", so that its inside can change. Let its index.ts export what is needed.`;
  }
  if (from.owner && OWNERS.indexOf(to.owner) > OWNERS.indexOf(from.owner)) {
    return `The pieces of ${from.owner} lie below those of ${to.owner} and must not know them. Take what is needed as a parameter, or move it down.`;
  }
  return null;
}

function readerFault(file: string, from: Place, target: string): string | null {
  if (withoutEnding(target) !== 'src/lumo/src/utils/serverData') return null;
  if (!isFeature(from) && from.floor !== 'src/shared') return null;
  if (FOLDERS_WITH_OLD_READERS.includes(file.slice(0, file.lastIndexOf('/')))) return null;
  return `These readers check a field where it is used, and the compiler can't find a forgotten one. Read the answer, the route's parameters or the widget's properties through a shape of "@/core/shape", once, where they enter.`;
}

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

  if (isListOfNames(target)) {
    return isTest(file)
      ? null
      : `${target} only lists names, and would bring all of them along. Import from the owner's folder.`;
  }
  const to = placeOf(target);
  if (!to) return null;
  // A list may name anything, and its test may look there.
  if (isListOfNames(withoutEnding(file)) && target.startsWith('src/')) return null;
  if (isFeature(from) && isFeature(to) && from.home !== to.home) {
    return `A feature doesn't reach into another one (${to.home}), so that each can change alone. Open it by its screen name or an app action, or move what both need below the features.`;
  }
  const [fromRank, toRank] = [HOUSE, HOUSE].map((house, i) => house.indexOf((i ? to : from).floor as never));
  if (toRank! > fromRank!) {
    return `${from.floor} lies below ${to.floor} and must not know it, or the two could only change together. Let ${to.floor} hand over what is needed (a parameter, a registered function), or move the shared piece down.`;
  }
  const fault = readerFault(file, from, target) ?? sharingFault(from, to, target);
  if (fault) return fault;
  const sameHome = from.home === to.home;
  if (sameHome && specifier.startsWith('@/')) {
    return `Inside ${from.home} import relatively, so that the folder can be moved as one.`;
  }
  if (!sameHome && specifier.startsWith('.') && to.floor !== 'BaseApp') {
    return `Import from another folder by "@/${target.replace(/^src\//, '')}", so that the line says where it leads.`;
  }
  return null;
}
