/*
 * Runs answers of different forms through `slotsResponse` and `mapSlots`, and compares the result
 * with the flag for the earlier doctor and without it.
 */
import { mapSlots, slotsResponse } from './slotRecords';

const slots = [{ id: 'a', data: '10:00' }];
/**
 * The second time has no text and no slots, and `MONDAY` expects it to be left out.
 */
const monday = { id: 'Mon', times: [{ time: 'Morning', data: { slots } }, { time: '' }] };
const inSteps = (...dates: object[]) => ({ selectAvailable: { data: [{}, { data: dates }] } });
const MONDAY = { Mon: { Morning: slots } };

// For a date given twice the later entry wins: Monday's slots survive when they come last, and an
// empty `Mon` remains when they come first.
test.each([
  ['no earlier doctor', [{}, inSteps(monday)], {}, MONDAY],
  ['a misfit in the first place', [null, inSteps(monday)], {}, MONDAY],
  ['the earlier doctor’s dates without steps', [{ selectAvailable: { data: [monday] } }], MONDAY, {}],
  ['a single step', [{}, { selectAvailable: { data: [{ id: 'language' }] } }], {}, {}],
  ['a date twice', [inSteps({ id: 'Mon' }, monday), inSteps(monday, { id: 'Mon' })], MONDAY, { Mon: {} }],
])('the slots of an answer with %s', (_, data, ofEarlierDoctor, ofAnyExpert) => {
  const answer = slotsResponse({ selectDoctor: { data } });
  expect([mapSlots(answer, true), mapSlots(answer)]).toEqual([ofEarlierDoctor, ofAnyExpert]);
});
