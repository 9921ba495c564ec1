import type { Page } from 'playwright-core';

import { ONE_TIME_PASSWORD } from '../../backend/data/people.ts';
import type { Dice } from './dice.ts';
import type { Control, Sight } from './look.ts';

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
    await (text ? page.keyboard.insertText(text) : page.keyboard.press('Delete'));
    if (dice.chance(0.3)) await page.keyboard.press('Enter');
  }

  async function press({ route, controls }: Sight): Promise<void> {
    const keyOf = ({ label }: Control) => `${route} ${label}`;
    const lure = ({ label, isField }: Control) =>
      LEADS_OUT.test(label) ? 0.2 : isField || LEADS_ON.test(label) ? 4 : 1;
    const control = dice.pick(controls, (it) => lure(it) * (pressed.has(keyOf(it)) ? 1 : 4));
    pressed.add(keyOf(control));
    if (control.isField) return type(control);
    const clickCount = dice.chance(0.15) ? 2 : 1;
    tell(`press "${control.label}"${clickCount === 2 ? ' twice' : ''}`);
    await page.mouse.click(control.x, control.y, { clickCount });
  }

  /** The answer tells whether the move was a press. */
  return async function move(sight: Sight): Promise<boolean> {
    const other = sight.controls.length === 0 || dice.chance(0.05) ? goBack : dice.chance(0.15) ? scroll : undefined;
    await (other ?? press)(sight);
    return !other;
  };
}
