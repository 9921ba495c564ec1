/*
 * Plays a customer who books, moves and cancels an appointment, from a product's sheet, the chat
 * or the appointment's menu. `pickSlot` remembers the time that was chosen, `confirm` turns it
 * into a wish and notes in `chats` whether a chat asked for it, and `cancel` wishes for none.
 * `judge` reads the appointments from another phone and uses `chats` to tell whether several may
 * stand side by side.
 */
import { screen, within } from '@testing-library/react-native';
import { sortBy, uniqBy } from 'es-toolkit';

import { getCurrentBrand } from '@/config/brand';

import { KAVYA } from '../../../backend/data/people.ts';
import { PRODUCTS } from '../../../backend/data/products.ts';
import { withField } from '../../withField';
import type { WorldOf } from '../play';

/**
 * The product has to have `isRx` set. A brand without one fails right here, as the module loads.
 */
const { urlKey } = PRODUCTS[getCurrentBrand()].find(({ isRx }) => isRx)!;
const WORDS = /appointment|(this|such) slot|book|consult|error has/i;
const SLOT = /^\d\d:\d\d [AP]M-\d\d:\d\d [AP]M$/;

/** One appointment, booked by a product's sheet or in the chat, moved and cancelled by its menu. */
export const appointments: WorldOf = {
  customer: KAVYA,
  create(me) {
    let slot = '';
    /** The chat in which a slot was asked for. Only a chat books beside an older appointment, and only once. */
    const chats = new Map<string, string>();
    return {
      begin: () => me.open('ProductPage', { urlKey }),
      ways: [['CommsHomePage'], ['ProductPage', { urlKey }], ['DAChat']],
      moves: {
        openSheet: () => me.swipe(screen.queryAllByTestId('SwipeButton')),
        answerChat: () => me.press(screen.queryAllByText(/^(Hair|Nutrition|Hindi|No, later)$/).slice(-1)),
        async pickSlot() {
          const chips = screen.queryAllByTestId('slotChip');
          const chip = chips.length > 0 ? me.dice.pick(chips) : undefined;
          // The slot changes only if the press went through. Its text, such as "09:30 AM-10:00
          // AM", is what `judge` later compares with the back end's `appointmentTime`.
          if (chip && (await me.press([chip]))) slot = within(chip).getByText(SLOT).props.children;
        },
        async confirm() {
          const buttons = screen.queryAllByRole('button', { name: /^(Book Free Consult|Reschedule|Next)$/ });
          const { name, key = '' } = me.app.route() ?? {};
          if (!slot || !(await me.press(buttons.slice(-1)))) return;
          // The latest confirmation decides: a slot asked for again outside the chat loses its
          // claim to stand beside another.
          if (name === 'DAChat') chats.set(slot, key);
          else chats.delete(slot);
          me.wish('appointment', slot, WORDS);
        },
        openMenu: () => me.press(screen.queryAllByTestId('editAppointmentCta')),
        useMenu: () => me.press(screen.queryAllByText(/^(Cancel|Reschedule) Appointment$/)),
        async cancel() {
          if (await me.press(screen.queryAllByText(/^Yes, cancel( it)?$/i))) me.wish('appointment', 'none', WORDS);
        },
      },
      screens: ['CommsHomePage'],
      async judge(phone) {
        const { data } = await phone.ask('GET', 'user/content');
        // The order matters, as the first appointment is the one that needs no chat below.
        const cards = sortBy(withField('appointmentTime', data), ['appointmentId']);
        const kept = cards.map(({ appointmentTime }) => String(appointmentTime));
        // Say three are kept and the last two come from chats. With two different chats, three
        // distinct keys remain and all is well. With the same chat only two remain, which is one
        // appointment too many.
        const isEachAllowed =
          kept.slice(1).every((time) => chats.has(time)) &&
          uniqBy(kept, (time) => chats.get(time) ?? time).length === kept.length;
        if (!isEachAllowed && me.isSure()) me.find(`There are ${kept.length} appointments`);
        // Of several, nobody can tell which one the last wish was about.
        if (kept.length < 2) me.judgeWish('appointment', kept[0] ?? 'none');
      },
    };
  },
};
