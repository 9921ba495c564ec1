/*
 * Plays a customer who finishes habit tasks and switches their reminders. Only the switch for
 * `SCALP` leaves a wish; the other one is flipped without a note, to stir things up. `judge`
 * compares three sides: the customer's last wish, the reminders the back end calls active, and
 * those the phone has scheduled.
 */
import { screen } from '@testing-library/react-native';
import { uniq, xor } from 'es-toolkit';

import { reminders } from '@/platform/notifications';

import { MEERA } from '../../../backend/data/people.ts';
import { withField } from '../../withField';
import type { WorldOf } from '../play';

const SCALP = 'Massage your scalp';
const SERUM = 'Let the serum sink in';

/** The day's habit tasks, and the phone's reminders of them. */
export const tasks: WorldOf = {
  customer: MEERA,
  create: (me) => ({
    async begin() {
      // Reminders left over from an earlier run would otherwise be counted as ringing in `judge`.
      await reminders.cancelAll();
      await me.open('HabitHome');
      await me.pass(3);
    },
    ways: [['HabitHome'], ['Home']],
    moves: {
      finishTask: () => me.press(screen.queryAllByText(/^(I took them|How was it\?|Collect)$/)),
      tellHow: () => me.press(screen.queryAllByText(/^(Good|Okay|Save|Great)$/)),
      async flipReminder() {
        const [control] = screen.queryAllByRole('switch', { name: `Reminder: ${SCALP}` });
        // Read before the press, because the wish is the opposite of what the switch showed. A
        // switch that tells no state counts as off.
        const wasOn = control?.props['aria-checked'] ?? control?.props.accessibilityState?.checked;
        if (control && (await me.press([control]))) me.wish('reminder', wasOn ? 'off' : 'on', /reminder/i);
      },
      flipOther: () => me.press(screen.queryAllByRole('switch', { name: `Reminder: ${SERUM}` })),
      setTime: () => me.press(screen.queryAllByText('Set reminder')),
    },
    screens: ['HabitHome', 'MyProfileWallet'],
    async judge(phone) {
      // After a login the phone follows at the first visit that hears of the reminders.
      for (const name of ['Home', 'HabitHome']) {
        await me.open(name);
        await me.pass(3);
      }
      const { data } = await phone.ask('GET', 'growth/config');
      const entries = withField('active', data).filter(({ active }) => active);
      const kept = uniq(entries.map(({ title }) => String(title)));
      const ringing = uniq(reminders.standIn!.scheduled().map(({ title }) => title));
      // `xor` leaves the titles found on one side only. If the back end keeps one and the phone
      // rings for that and a second, the second remains and is a find. `uniq` has removed repeats,
      // so several times for one task don't matter.
      if (me.isSure() && xor(kept, ringing).length > 0)
        me.find(`The phone reminds of "${ringing.join()}", not of "${kept.join()}"`);
      me.judgeWish('reminder', kept.includes(SCALP) ? 'on' : 'off');
    },
  }),
};
