/*
 * Checks where the customer's input lands for each kind of action: in the nested data of an
 * endpoint's body, in the event data, or at the top level. A body that isn't a record is replaced,
 * and missing data counts as empty.
 */
import { appActionsWithUserInput } from './appActionsWithUserInput';

test.each([
  [
    'ENDPOINT',
    { endpointUrl: 'goals', endpointBody: { page: 1, data: { kept: true, chosen: 'old' } } },
    { endpointUrl: 'goals', endpointBody: { page: 1, data: { kept: true, chosen: 'hair' } } },
  ],
  ['ENDPOINT', { endpointBody: 'none' }, { endpointBody: { data: { chosen: 'hair' } } }],
  ['TRIGGER_EVENTS', { eventData: { page: 1 } }, { eventData: { page: 1, count: 1 } }],
  ['APP_NAV', undefined, { chosen: 'hair' }],
])('%s with %j takes the input, in a copy', (action, actionData, expected) => {
  // A deep copy, because a shallow one would share nested objects and miss a change inside them.
  const before = structuredClone(actionData);
  const merged = appActionsWithUserInput([{ action, actionData }], { chosen: 'hair' }, { count: 1 });
  expect(merged).toEqual([{ action, actionData: expected }]);
  expect(actionData).toEqual(before);
});
