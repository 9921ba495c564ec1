import { ONE_TIME_PASSWORD } from '../../backend/data/people.ts';
import type { Phone } from './phone.ts';
import { isField, isModal, isTextView, textOf, type View, walk } from './views.ts';

const PATIENCE = 20_000;

type Words = string | RegExp;

const fits = (text: unknown, words: Words) =>
  typeof text === 'string' && (typeof words === 'string' ? text === words : words.test(text));

const textsOf = (views: View[]) => views.filter(({ name }) => name === 'RCTText').map(textOf);
const labelOf = ({ props }: View) => props.accessibilityLabel ?? props['aria-label'];
/** By its text, its spoken label or its id. */
const isNamed = (view: View, words: Words) =>
  [labelOf(view), view.props.testID, view.name === 'RCTText' && textOf(view).trim()].some((name) => fits(name, words));

/** What a customer does with the phone. Time passes only here, while they wait for what they expect. */
export function createCustomer(phone: Phone) {
  const { clock, views, nativeViews, script } = phone;
  const bridge = () => script.globals.testBridge as typeof testBridge;

  /** What can be touched: an open modal covers all else. */
  function inReach(): View[] {
    const shown = nativeViews.shown();
    const modal = shown.findLast(isModal);
    if (!modal) return shown;
    const inner = new Set(walk(modal).map(([{ tag }]) => tag));
    return shown.filter(({ tag }) => inner.has(tag));
  }

  async function until<Found>(look: () => Found | undefined | false, wanted: string): Promise<Found> {
    const end = clock.now() + PATIENCE;
    for (;;) {
      const found = look();
      if (found) return found;
      if (clock.now() > end) throw new Error(`${wanted}. In reach: ${textsOf(inReach()).join(' | ').slice(0, 800)}`);
      await clock.goOn();
    }
  }

  async function settle<Result>(promise: Promise<Result>): Promise<Result> {
    let answer: { result?: Result; error?: unknown } | undefined;
    promise.then(
      (result) => (answer = { result }),
      (error) => (answer = { error }),
    );
    const { result, error } = await until(() => answer, 'The app never came back');
    if (error) throw error;
    return result as Result;
  }

  async function touch(view: View): Promise<void> {
    const { x, y, width, height } = views.boxOf(view);
    const [pageX, pageY] = [x + width / 2, y + height / 2];
    const finger = () => ({
      identifier: 0,
      target: view.tag,
      ...{ pageX, pageY, screenX: pageX, screenY: pageY, locationX: width / 2, locationY: height / 2 },
      timestamp: clock.uptime(),
      force: 1,
    });
    const tell = (event: string, touches: object[]) =>
      views.tell(view, event, { ...finger(), touches, targetTouches: touches, changedTouches: [finger()] });
    tell('topTouchStart', [finger()]);
    await clock.pass(60);
    tell('topTouchEnd', []);
    await clock.pass(1);
  }

  /** A screen is judged when the customer has found on it what they wanted. */
  async function find<Found>(look: () => Found | undefined | false, wanted: string): Promise<Found> {
    const found = await until(look, wanted);
    phone.inspect();
    return found;
  }

  /** Nobody hits what is still moving, or lies below the window's edge. */
  async function comeToRest(look: () => View | undefined, wanted: string): Promise<View> {
    for (let before = ''; ; await clock.pass(100)) {
      const view = await find(look, wanted);
      views.reveal(view);
      const place = JSON.stringify([view.tag, views.boxOf(view)]);
      if (place === before) return view;
      before = place;
    }
  }

  const waitForLaunch = () => until(() => bridge()?.isLaunched(), 'The app never launched');
  const see = async (words: Words) =>
    void (await find(() => inReach().some((view) => isNamed(view, words)), `Nobody sees "${words}"`));

  return {
    phone,
    until,
    waitForLaunch,
    see,
    async tap(words: Words): Promise<void> {
      const look = () => inReach().find((view) => isNamed(view, words));
      await touch(await comeToRest(look, `Nothing to press is called "${words}"`));
    },
    async type(field: Words, text: string): Promise<void> {
      const isWanted = (view: View) =>
        isField(view) && [labelOf(view), view.props.placeholder, view.props.testID].some((name) => fits(name, field));
      nativeViews.type(await until(() => inReach().find(isWanted), `No field is called "${field}"`), text);
      await clock.pass(300);
      phone.inspect();
    },
    async goTo(route: string, params?: object): Promise<void> {
      await waitForLaunch();
      bridge().goTo(route, script.give(params) as object);
      await clock.pass(1);
    },
    async logIn(phoneNumber: string): Promise<void> {
      await waitForLaunch();
      await settle(bridge().logIn(script.give({ phoneNumber, otp: ONE_TIME_PASSWORD }) as never));
    },
    /** Android's key. An open modal takes it before the screens do. */
    async pressBack(): Promise<void> {
      const modal = nativeViews.shown().findLast(isModal);
      if (modal) views.tell(modal, 'topRequestClose');
      else phone.emit('hardwareBackPress');
      await clock.pass(500);
    },
    /** Another app sends the customer here, while this one runs. */
    async followLink(url: string): Promise<void> {
      phone.emit('url', { url });
      await clock.pass(1);
    },
    logOut: () => settle(bridge().logoutUser()),
    /** The names of all screens and tabs. */
    routes: () => bridge().servedRoutes(),
  };
}

export type PhoneCustomer = ReturnType<typeof createCustomer>;
