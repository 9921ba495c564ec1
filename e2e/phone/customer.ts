import { ONE_TIME_PASSWORD } from '../../backend/data/people.ts';
import type { Phone } from './phone.ts';
import { isField, isModal, isScreen, textOf, type View, walk } from './view.ts';

/** Milliseconds on the phone's clock. */
const PATIENCE = 20_000;

type Words = string | RegExp;

const namesOf = ({ props }: View) => [props.accessibilityLabel, props['aria-label'], props.placeholder, props.testID];

/** By its text, its spoken label or its test id. */
const isCalled = (view: View, words: Words): boolean =>
  [...namesOf(view), view.name === 'RCTText' && textOf(view).trim()].some(
    (name) => typeof name === 'string' && (typeof words === 'string' ? name === words : words.test(name)),
  );

const isBusy = ({ props }: View) => !!(props.accessibilityState as { busy?: boolean } | undefined)?.busy;

/** What a customer does with a phone, in the words of a journey. Time passes only while they wait for something. */
export interface PhoneCustomer {
  phone: Phone;
  see: (words: Words) => Promise<void>;
  tap: (words: Words) => Promise<void>;
  type: (field: Words, text: string) => Promise<void>;
  /** Opens a screen or a tab by its route name, above what is open. */
  goTo: (route: string, params?: object) => Promise<void>;
  /** Logs in without the login's screens. */
  logIn: (phoneNumber: string) => Promise<void>;
  logOut: () => Promise<void>;
  /** Presses Android's key. Resolves to whether that has closed or left anything. */
  pressBack: () => Promise<boolean>;
  /** Comes here from another app, while this one runs. */
  followLink: (url: string) => Promise<void>;
  /** Turns to another app for a while. */
  leaveAndReturn: () => Promise<void>;
}

export function createCustomer(phone: Phone): PhoneCustomer {
  const { clock, controls, script, views } = phone;

  /** An open modal covers all else. */
  function inReach(): View[] {
    const shown = controls.shown();
    const modal = shown.findLast(isModal);
    if (!modal) return shown;
    const within = new Set(walk(modal).map(([{ tag }]) => tag));
    return shown.filter(({ tag }) => within.has(tag));
  }

  async function until<Found>(look: () => Found | undefined | false, wanted: string): Promise<Found> {
    const end = clock.now() + PATIENCE;
    for (let found = look(); ; found = look()) {
      if (found) return found;
      if (clock.now() > end) {
        const texts = inReach().filter(({ name }) => name === 'RCTText');
        throw new Error(`${wanted}. In reach: ${texts.map(textOf).join(' | ').slice(0, 800)}`);
      }
      await clock.goOn();
    }
  }

  /** A page is judged whenever the customer has found on it what they wanted. */
  async function find(words: Words, accepts: (view: View) => boolean = () => true): Promise<View> {
    const found = await until(
      () => inReach().find((view) => accepts(view) && isCalled(view, words)),
      `Nothing is called "${words}"`,
    );
    phone.inspect();
    return found;
  }

  /** Nobody hits what is still moving, or lies below the window's edge, nor presses a button with a spinner. */
  async function findAtRest(words: Words): Promise<View> {
    for (let before = ''; ; await clock.pass(100)) {
      const view = await find(words, (it) => ![it, ...views.aroundOf(it.tag)].some(isBusy));
      views.reveal(view);
      const place = JSON.stringify([view.tag, views.boxOf(view)]);
      if (place === before) return view;
      before = place;
    }
  }

  async function touch(view: View): Promise<void> {
    const { x, y, width, height } = views.boxOf(view);
    const [pageX, pageY] = [x + width / 2, y + height / 2];
    const tell = (event: string, isDown: boolean) => {
      const finger = { identifier: 0, target: view.tag, pageX, pageY, timestamp: clock.uptime() };
      const touches = isDown ? [finger] : [];
      views.tell(view, event, { ...finger, touches, targetTouches: touches, changedTouches: [finger] });
    };
    tell('topTouchStart', true);
    await clock.pass(60);
    tell('topTouchEnd', false);
    await clock.pass(1);
  }

  /** The short cuts that builds for checks offer, once the first screen is there. */
  const launched = () => until(() => phone.bridge?.isLaunched() && phone.bridge, 'The app never launched');

  /** The phone's clock has to go on for a promise of the app's to be kept. */
  async function settle(promise: Promise<unknown>, wanted: string): Promise<void> {
    const outcome: { error?: unknown }[] = [];
    promise.then(
      () => outcome.push({}),
      (error) => outcome.push({ error }),
    );
    const { error } = await until(() => outcome[0], wanted);
    if (error) throw error;
  }

  return {
    phone,
    async see(words: Words) {
      await find(words);
    },
    tap: async (words: Words): Promise<void> => touch(await findAtRest(words)),
    async type(field: Words, text: string): Promise<void> {
      controls.type(await find(field, isField), text);
      await clock.pass(400);
      phone.inspect();
    },
    async goTo(route: string, params?: object): Promise<void> {
      (await launched()).goTo(route, script.give(params) as object);
      await clock.pass(1);
    },
    async logIn(phoneNumber: string): Promise<void> {
      const details = { phoneNumber, otp: ONE_TIME_PASSWORD };
      await settle((await launched()).logIn(script.give(details) as typeof details), 'The login never ends');
    },
    logOut: async (): Promise<void> => settle((await launched()).logoutUser(), 'The log-out never ends'),
    async pressBack(): Promise<boolean> {
      // An open modal takes it before the screens do.
      const find = () => controls.shown().findLast(isModal) ?? controls.shown().findLast(isScreen);
      const before = find();
      if (before && isModal(before)) views.tell(before, 'topRequestClose');
      else script.emit('hardwareBackPress');
      const isLeft = () => find()?.tag !== before?.tag;
      const end = clock.now() + 500;
      while (!isLeft() && clock.now() < end) await clock.goOn();
      return isLeft();
    },
    async followLink(url: string): Promise<void> {
      script.emit('url', { url });
      await clock.pass(1);
    },
    async leaveAndReturn(): Promise<void> {
      for (const state of ['background', 'active']) {
        script.emit('appStateDidChange', { app_state: state });
        await clock.pass(1000);
      }
    },
  };
}
