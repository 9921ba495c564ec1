import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { getPath } from 'hono/utils/url';

import { refuse } from './answers.ts';
import { newAppointments } from './appointments.ts';
import type { Brand } from './data/brands.ts';
import { type ExpertStatus, newExperts } from './data/experts.ts';
import type { Faults } from './faults.ts';
import { createFaults, disturb, faultSwitch } from './faults.ts';
import { newConfigChanges } from './features/core.ts';
import { type HealthRecord, newHealthRecords } from './features/habit-home/health.ts';
import { FEATURES } from './features/index.ts';
import { newThankYou } from './features/payments/thankYou.ts';
import { consultationsOf } from './features/second-opinion/consultations/consultationRecords.ts';
import { type Deeds, deedsOf } from './features/second-opinion/consultations/sampleDoctors.ts';
import { images } from './images.ts';
import { type LedgerLine, ledgerOf } from './ledger.ts';
import { ordersOf } from './orders.ts';
import { burstingCloud, swipeArrow } from './pictures/claim.ts';
import { confetti, SHORT_SHOWER, WHOLE_PAGE } from './pictures/confetti.ts';
import { gift } from './pictures/gift.ts';
import { loader } from './pictures/loader.ts';
import { createShared } from './site.ts';

export interface Backend {
  fetch: (request: Request, env?: object) => Promise<Response>;
  faults: Faults;
  /** Settles parts of the app configuration otherwise, from the next launch on. */
  configure: (changes: Record<string, unknown>) => void;
  /** Whether a doctor takes calls right away. At first none does. */
  setInstantCall: (isOn: boolean) => void;
  /** Lets every order end on another screen than the list of orders. */
  thankOn: (screen: string) => void;
  /** What the health-data service holds under an id. */
  healthRecordOf: (patientId: string) => HealthRecord | undefined;
  /** Hands an order to the courier. Nothing else does. */
  shipOrder: (orderId: string) => void;
  /** Puts one of the community's experts online, offline or with a patient. */
  setExpertStatus: (id: number, status: ExpertStatus) => void;
  /** Lets a test play the doctor of a consultation. */
  doctorOf: (consultationId: number) => Deeds;
  /** All that customers have ordered, booked or paid for. */
  ledger: () => LedgerLine[];
}

/** How the log begins its line on a request that has no route. */
export const UNANSWERED = 'Nothing answers';

interface Options {
  brand: Brand;
  log?: (line: string) => void;
}

/**
 * The app puts the whole path behind the fallback host's own: "/cdn/portal//portal/user".
 * Such a request is served as "/cdn/portal/user".
 */
const pathOf = (request: Request) => getPath(request).replace(/^\/cdn\/(?:\/*portal\/+)+/, '/cdn/portal/');

/** A back end for one brand. All it learns it keeps in memory, for as long as it runs. */
export function createBackend({ brand, log = console.warn }: Options): Backend {
  const faults = createFaults();
  const api = new Hono();
  const site = { brand, api, pages: new Hono(), shared: createShared() };
  for (const feature of FEATURES) feature(site);

  const app = new Hono({ getPath: pathOf });
  // Without a list of its own it allows whatever headers a browser asks for.
  app.use(cors({ origin: '*', exposeHeaders: ['tljwt', 'tlrefreshtoken'] }));
  app.route('/__faults', faultSwitch(faults));
  app.use(disturb(faults));
  app.route('/portal', api);
  app.route('/cdn/portal', api);
  app.route('/', site.pages);
  app.route('/images', images(brand));
  app.get('/lottie-files/:file{.*-global-loader.*}', (c) => c.json(loader(brand)));
  app.get('/lottie-files/circular-loader.json', (c) => c.json(loader(brand, 96)));
  app.get('/lottie-files/confetti.json', (c) => c.json(confetti()));
  app.get('/lottie-files/bursting-cloud.json', (c) => c.json(burstingCloud()));
  app.get('/media/misc/others/swipe-button_49dgx4.json', (c) => c.json(swipeArrow(brand)));
  app.get('/lottie-files/page-confetti.json', (c) => c.json(confetti(WHOLE_PAGE)));
  app.get('/lottie-files/celebration.json', (c) => c.json(confetti(SHORT_SHOWER)));
  app.get('/lottie-files/gift.json', (c) => c.json(gift()));
  app.get('/lottie-files/payment-success.json', serveStatic({ path: 'backend/lottie-files/arrived.json' }));
  for (const folder of ['videos', 'lottie-files', 'media']) app.get(`/${folder}/*`, serveStatic({ root: 'backend' }));

  app.notFound((c) => {
    log(`${UNANSWERED} ${c.req.method} ${c.req.path}`);
    return refuse(c, 404, 'Not found');
  });
  app.onError((error, c) => {
    if (error instanceof HTTPException) return refuse(c, error.status, error.message);
    log(`${c.req.method} ${c.req.path} failed: ${error.stack ?? error.message}`);
    return refuse(c, 500, 'Something went wrong.');
  });

  return {
    fetch: async (request, env) => app.fetch(request, env),
    faults,
    configure: (changes) => void Object.assign(site.shared(newConfigChanges), changes),
    setInstantCall: (isOn) => void (site.shared(newAppointments).desk.isInstantCallOn = isOn),
    thankOn: (screen) => void (site.shared(newThankYou).screen = screen),
    healthRecordOf: (patientId) => site.shared(newHealthRecords).get(patientId),
    shipOrder: (orderId) => ordersOf(site).ship(orderId),
    setExpertStatus: (id, status) => void (site.shared(newExperts).find((it) => it.id === id)!.status = status),
    doctorOf: (consultationId) => deedsOf(site, consultationsOf(site).find(consultationId)!),
    ledger: () => ledgerOf(site),
  };
}
