/*
 * Checks the hand-off decisions as plain functions, with no screen mounted: each table row gives
 * what is known and the result that must follow. The prescription and photo tables state only what
 * differs from a usual case that the test body fills in.
 */
import { formLinkStep, formPageExit } from './formSteps';
import { getIsTimeAfter } from './getIsTimeAfter';
import { type IRxKnowledge, rxCartStep } from './rxCartStep';
import { uploadExit } from './uploadExit';

const CUSTOMER = { isKnown: true, isLoggedIn: true, userId: '7' };
const GUEST = { isKnown: true, isLoggedIn: false, userId: '' };
/**
 * Same as the guest but for `isKnown`, so a row with it shows that nobody is treated as a guest
 * before the login has been read.
 */
const UNREAD = { ...GUEST, isKnown: false };

/**
 * Leaving out `userId` gives a prescription without a patient.
 */
const rx = (referenceNo: string, userId?: string) => ({ prescription: { referenceNo, userId } });
/**
 * `toEqual` takes an undefined `params` for a missing one, so rows without params match either
 * form.
 */
const toCart = (warning: RegExp, params?: object) => ({
  exit: { route: 'Cart', params, warning: expect.stringMatching(warning) },
});

test.each<[string, Partial<IRxKnowledge>, object]>([
  ['the login is being read', { visitor: UNREAD }, {}],
  ['no token', { scheduleToken: '' }, toCart(/went wrong/)],
  ['a guest’s link without a token', { scheduleToken: '', visitor: GUEST }, { needsLogin: true }],
  ['a guest in the app without a token', { entry: 'app', scheduleToken: '', visitor: GUEST }, toCart(/went wrong/)],
  ['a guest in the app, before the answer', { entry: 'app', visitor: GUEST, lookup: 'pending' }, {}],
  ['a guest in the app, after it', { entry: 'app', visitor: GUEST }, { needsLogin: true }],
  ['a failed request', { lookup: 'failed' }, toCart(/went wrong/)],
  [
    'an unknown token',
    { lookup: 'unknown' },
    { exit: { route: 'Home', params: { hydrateUser: true }, warning: expect.stringMatching(/^No prescription/) } },
  ],
  ['a reference of two pieces', { lookup: rx('a-b', '7') }, toCart(/went wrong/)],
  ['no patient', { lookup: rx('a-b-c') }, toCart(/went wrong/)],
  ['another patient', { lookup: rx('a-b-c', '8') }, toCart(/^No prescription/)],
  [
    'another, in the app',
    { entry: 'app', lookup: rx('a-b-c', '8') },
    toCart(/^No prescription/, { appointmentID: 'c' }),
  ],
  ['the patient', {}, { appointmentToAdd: 'c' }],
  ['a failed add, which has been told', { hasFailed: true }, { exit: { route: 'Cart' } }],
  [
    'the products are in',
    { entry: 'app', source: 'Home', rxDataUpdated: true },
    { exit: { route: 'RXCart', params: { scheduleToken: 't', appointmentID: 'c', source: 'Home' } } },
  ],
])('on the way to a prescription’s cart: %s', (_, knowledge, step) => {
  // A link opened by the prescription's own patient, with nothing added yet. Rows override parts
  // of it: the empty one ends in `c`, the third piece of `a-b-c`, as the appointment to add.
  const usual = {
    scheduleToken: 't',
    visitor: CUSTOMER,
    lookup: rx('a-b-c', '7'),
    rxDataUpdated: false,
    hasFailed: false,
  };
  expect(rxCartStep({ entry: 'link', ...usual, ...knowledge })).toEqual(step);
});

// A guest's link acts too, since only `isKnown` counts here; an empty action or empty data falls
// back to the tabs.
test.each([
  [UNREAD, 'WEB_VIEW', { url: '/form' }, 'wait'],
  [GUEST, 'WEB_VIEW', { url: '/form' }, 'act'],
  [GUEST, '', { url: '/form' }, 'tabs'],
  [GUEST, 'WEB_VIEW', {}, 'tabs'],
])('a form link of %j with "%s" and %j', (visitor, action, actionData, step) => {
  expect(formLinkStep(visitor, { action, actionData })).toBe(step);
});

// For the guest the test pins the route and the URL carried through the login, not the other
// params.
test.each([
  [UNREAD, undefined],
  [GUEST, { route: 'Auth', params: expect.objectContaining({ navigationRouteParams: { url: '/form-cart' } }) }],
  [CUSTOMER, { route: 'WebPage', params: { url: '/form-cart', from: 'LUMO', type: 'WebPage' } }],
])('a link to the site’s plan, for %j', (visitor, exit) => {
  expect(formPageExit(visitor, '/form-cart')).toEqual(exit);
});

const BOOKED = {
  scheduledAppointAvailable: true,
  appointmentDetails: { date: 'Monday', time: '10:00' },
  scheduleToken: 't',
};
const UNBOOKED = { route: 'Root', params: { screen: 'SecondOpinion' }, warning: 'Please book an appointment first' };
const upload = (category?: string) => ({ route: 'UploadImages', params: { category, scheduleToken: 't' } });

test.each([
  ['no answer yet', { isAnswered: false }, undefined],
  ['a login that is being read', { visitor: { ...CUSTOMER, isKnown: false } }, undefined],
  ['an answer without data', {}, UNBOOKED],
  ['empty details', { appointment: { ...BOOKED, appointmentDetails: { date: '', time: '' } } }, UNBOOKED],
  ['an appointment', { appointment: { ...BOOKED, category: 'skin' } }, upload('skin')],
  ['one without a category', { appointment: BOOKED }, upload()],
])('a photo link and %s', (_, knowledge, exit) => {
  // Without overrides the customer is known and the lookup answered, so the row with `{}` stands
  // for an answer that carried no appointment.
  expect(uploadExit({ visitor: CUSTOMER, isAnswered: true, ...knowledge })).toEqual(exit);
});

// The comparison is strict: 13:00 equals 1:00 PM and isn't after it. `soon` doesn't parse, which
// gives false rather than an error.
test.each([
  ['13:01', true],
  ['13:00', false],
  ['soon', false],
])('is %s after 1:00 PM? %s', (time, isAfter) => {
  expect(getIsTimeAfter(time, '1:00 PM', 'HH:mm', 'h:mm a')).toBe(isAfter);
});
