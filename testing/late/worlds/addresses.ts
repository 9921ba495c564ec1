/*
 * Plays a customer who saves, edits and deletes addresses, changes the first name and now and then
 * deletes the account. The moves record what was asked for, as wishes and in `streets`, and only
 * once a press has gone through. `judge` then compares both with what the back end tells another
 * phone. Editing or deleting makes a street's fate uncertain, so its absence is no longer held
 * against the app, though a duplicate still is.
 */
import { screen } from '@testing-library/react-native';

import { isChanging } from '@/session/changes';
import { useRawUserStore } from '@/session/user';

import { MEERA } from '../../../backend/data/people.ts';
import type { WorldOf } from '../play';

const PINCODES = ['560001', '411001', '682036', '400050'];
const NAMES = ['Mira', 'Asha', 'Tara', 'Kavya', 'Neha', 'Isha'];

/** The address book, the name, and the account itself. */
export const addresses: WorldOf = {
  customer: MEERA,
  create(me) {
    /** Of each street that was saved once: whether another may have taken its place since. */
    const streets = new Map<string, { mayBeGone: boolean }>();

    /** The address whose button was pressed last, to edit or to delete it. */
    let chosen = '';
    /** Nobody counts on it any longer. */
    function giveUpChosen(): void {
      // `||=` keeps a street marked once it has been, until it is saved anew. While `chosen` is
      // still empty, no street is found in it and nothing changes.
      for (const [street, fate] of streets) fate.mayBeGone ||= chosen.includes(street);
    }
    async function change(testID: string) {
      const buttons = screen.queryAllByTestId(testID);
      if (buttons.length === 0) return;
      const button = me.dice.pick(buttons);
      // The button's place among its like gives the place of its address. The text is read before
      // the press, which may change the page.
      const street = screen.queryAllByTestId('deliveryAddress')[buttons.indexOf(button)]!.props.children;
      if (!(await me.press([button]))) return;
      chosen = street;
      giveUpChosen();
    }

    return {
      begin: () => me.open('MyProfileAddress'),
      ways: [['MyProfileAddress'], ['MyProfile']],
      moves: {
        add: () => me.press(screen.queryAllByText('Add New Address')),
        edit: () => change('editAddressButton'),
        remove: () => change('deleteAddressButton'),
        async confirm() {
          if (await me.press(screen.queryAllByTestId('Delete'))) giveUpChosen();
        },
        async fillIn() {
          // The form may be that of an address which was saved already.
          const before = streets.get(screen.queryByLabelText('Address')?.props.value);
          // Typing over a saved street and saving may replace it, so from here on it may be
          // missing.
          if (before) before.mayBeGone = true;
          await me.type('Name', 'Meera Nair');
          // `save` and `judge` know an address by its street alone, so the count is there to tell
          // one from another.
          await me.type('Address', `${me.count()} Canal Road`);
          await me.type('Pincode', me.dice.pick(PINCODES));
        },
        async save() {
          // Read before the press, since the form may be gone after it.
          const street = screen.queryByLabelText('Address')?.props.value;
          if (!street || !(await me.press(screen.queryAllByText('Save')))) return;
          me.wish(street, 'kept', /address (is saved|has been deleted)/i);
          // A street saved again counts as expected again, whatever was done to it before.
          streets.set(street, { mayBeGone: false });
        },
        async rename() {
          const name = me.dice.pick(NAMES);
          await me.open('MyProfileEdit');
          // An unchanged one isn't sent.
          const isKept = useRawUserStore.getState().user.firstName === name && !isChanging('profile');
          if (isKept || !(await me.type('First Name', name))) return;
          if (await me.press(screen.queryAllByText('Save'))) me.wish('name', name, /details/i);
        },
        async deleteAccount() {
          // Even when picked, this goes ahead only one time in five, as little else can be played
          // once the account is gone.
          if (!me.dice.chance(0.2)) return;
          await me.open('MyProfile');
          for (const step of ['Delete User Account', 'Delete Anyway', 'Other']) {
            await me.press(screen.queryAllByText(step));
            // Gives the next step's button time to appear. A step that isn't there is passed over,
            // and the later ones are still tried.
            await me.pass(1);
          }
          await me.type('Tell us more', 'Moving abroad');
          await me.press(screen.queryAllByText('Continue'));
          await me.type('Type DELETE', 'delete');
          if (await me.press(screen.queryAllByLabelText('Delete My Account')))
            me.wish('account', 'gone', /account|went wrong/i);
        },
      },
      screens: ['MyProfileAddress'],
      async judge(phone) {
        const { data } = await phone.ask('GET', 'user');
        me.judgeWish('account', data?.isLoggedIn ? 'kept' : 'gone');
        // Without a login there is no name or book to compare, so only the account is judged.
        if (!data?.isLoggedIn) return;
        me.judgeWish('name', String(data?.firstName));
        const book = (await phone.ask('GET', 'address/V2')).data?.address as { address: string }[];
        for (const [street, { mayBeGone }] of streets) {
          const times = book.filter(({ address }) => address === street).length;
          // A street saved once and edited later may be there once or not at all, but twice is a
          // find. One that was left alone has to be there.
          if (times > 1) me.find(`"${street}" is in the book ${times} times`);
          if (!mayBeGone) me.judgeWish(street, times > 0 ? 'kept' : 'missing');
        }
      },
    };
  },
};
