/*
 * Turns a sight of the screen into real mouse and keyboard input on a Playwright page, with the
 * dice deciding between going back, scrolling, typing and pressing. Free moves use the coordinates
 * in the sight, so a sight has to be fresh; steps of a trail are located on the page itself
 * instead. Each action is told first, and the run logs it and, for a press or typing, notes a wish
 * at the till. The labels already pressed are remembered across moves, which steers later picks
 * towards untried controls.
 */
import type { Locator, Page } from 'playwright-core';

import { ONE_TIME_PASSWORD } from '../../backend/data/people.ts';
import type { Dice } from './dice.ts';
import type { Step } from './entrances.ts';
import type { Control, Sight } from './look.ts';

/**
 * The first match wins, so narrow patterns stand before broad ones: "Card number" would otherwise
 * get the phone number. The last pattern takes any remaining label, which the non-null assertion
 * in `type` relies on.
 */
const FITTING: [label: RegExp, text: string][] = [
  [/otp|digit|password/i, ONE_TIME_PASSWORD],
  [/pin ?code/i, '560001'],
  [/card number/i, '4111111111111111'],
  [/phone|mobile|number/i, '9000000777'],
  [/mail/i, 'asha@example.com'],
  [/amount/i, '500'],
  [/\bage\b|weight|height/i, '42'],
  [/search/i, 'hair'],
  [/./, 'Asha Rao'],
];
const ODD = ['', ' ', '0', '-1', '1e9', '.', '%', '([\\', '<b>"\'&', 'नमस्ते 🙏', 'constructor', 'long '.repeat(60)];

const LEADS_ON = /order|pay|book|confirm|continue|proceed|next|submit|save|start|consult|checkout|verify/i;
const BUYS = /^(pay|book|next|oneClickPay)|Pay\b/i;
/**
 * Makes a covered or vanished target fail quickly; `follow` as handed out turns that failure into
 * false.
 */
const BRIEFLY = { timeout: 2500 };
const LEADS_OUT = /back|close|log ?out/i;

/** One customer's hands. Each move is told before it is made. */
export function createHands(page: Page, dice: Dice, tell: (move: string) => void) {
  const pressed = new Set<string>();

  async function goBack({ hasSheet }: Sight): Promise<void> {
    tell('back');
    if (hasSheet) await page.keyboard.press('Escape');
    else await page.evaluate(() => navigation.canGoBack && history.back());
  }

  async function scroll({ controls }: Sight): Promise<void> {
    const distance = dice.pick([400, 700, 700, 1500, 4000, -700]);
    // The wheel scrolls what lies under the pointer. The fixed point weighs one more than all
    // controls together: with 3 controls, 4 in 7.
    const { x, y } = dice.pick([{ x: 180, y: 400 }, ...controls], (place) =>
      'label' in place ? 1 : controls.length + 1,
    );
    tell(`scroll ${distance}`);
    await page.mouse.move(x, y);
    await (dice.chance(0.15) ? page.mouse.wheel(distance, 0) : page.mouse.wheel(0, distance));
  }

  async function type({ label, x, y }: Control): Promise<void> {
    const text = dice.chance(0.7) ? FITTING.find(([fits]) => fits.test(label))![1] : dice.pick(ODD);
    tell(`type ${JSON.stringify(text)} into "${label}"`);
    await page.mouse.click(x, y);
    await page.keyboard.press('ControlOrMeta+A');
    // Typing replaces the selected old value; an empty text has nothing to insert, so Delete
    // clears the field.
    await (text ? page.keyboard.insertText(text) : page.keyboard.press('Delete'));
    if (dice.chance(0.3)) await page.keyboard.press('Enter');
  }

  async function press({ route, controls }: Sight): Promise<void> {
    const keyOf = ({ label }: Control) => `${route} ${label}`;
    const lure = ({ label, isField }: Control) =>
      LEADS_OUT.test(label) ? 0.2 : isField || LEADS_ON.test(label) ? 4 : 1;
    // An untried "Pay" weighs 4 * 4 = 16, a tried one 4, and an untried "Back" 0.8. Keys include
    // the route, so the same label counts as new elsewhere.
    const control = dice.pick(controls, (it) => lure(it) * (pressed.has(keyOf(it)) ? 1 : 4));
    pressed.add(keyOf(control));
    if (control.isField) return type(control);
    const clickCount = dice.chance(0.15) ? 2 : 1;
    // The till's wish depends on this text starting with "press", and on its being told before the
    // click can cause a sale.
    tell(`press "${control.label}"${clickCount === 2 ? ' twice' : ''}`);
    await page.mouse.click(control.x, control.y, { clickCount });
  }

  /** Scrolls on for it, since a list draws a section when it comes near. */
  async function seek(step: Step): Promise<Locator> {
    const exact = { exact: true };
    const all = page.getByTestId(step).or(page.getByLabel(step, exact)).or(page.getByText(step, exact));
    const target = all.filter({ visible: true }).last();
    await page.mouse.move(180, 300);
    // Waits six turns for the target to appear by itself, then scrolls up to 19 times. The locator
    // returned may still match nothing.
    for (let turn = 0; turn < 25 && (await target.count()) === 0; turn += 1) {
      if (turn > 5) await page.mouse.wheel(0, 400);
      await page.waitForTimeout(150);
    }
    return target;
  }

  async function swipe(thumb: Locator): Promise<void> {
    await thumb.evaluate((view) => view.scrollIntoView({ block: 'center' }), null, BRIEFLY);
    await thumb.hover(BRIEFLY);
    const { y, height } = (await thumb.boundingBox(BRIEFLY))!;
    await page.mouse.down();
    await page.mouse.move(330, y + height / 2, { steps: 8 });
    await page.mouse.up();
  }

  /** The answer tells whether the step could be taken. */
  async function follow(step: Step): Promise<boolean> {
    const target = await seek(step);
    if ((await target.count()) === 0) return false;
    // What is chosen already would close.
    if (await target.evaluate((it) => [it.ariaExpanded, it.ariaChecked].includes('true'), null, BRIEFLY)) return true;
    const clickCount = BUYS.test(String(step)) && dice.chance(0.5) ? 2 : 1;
    tell(`press "${step}" of the trail${clickCount === 2 ? ' twice' : ''}`);
    await (step === 'SwipeThumb' ? swipe(target) : target.click({ clickCount, ...BRIEFLY }));
    return true;
  }

  /** The answer tells whether the move was a press. */
  async function move(sight: Sight): Promise<boolean> {
    // Without controls it must go back, as `press` would have nothing to pick from.
    const other = sight.controls.length === 0 || dice.chance(0.05) ? goBack : dice.chance(0.15) ? scroll : undefined;
    await (other ?? press)(sight);
    return !other;
  }

  // A trouble may take away, cover or disable what the trail names.
  return { move, follow: (step: Step) => follow(step).catch(() => false) };
}
