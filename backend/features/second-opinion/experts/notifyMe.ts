/*
 * Describes a form to the app and takes what the customer fills in. The form's definition names
 * the address to post to, on the same origin, and the post checks the name and the number again.
 * Both sides use one pattern for the number, so they can't disagree about it.
 */
import type { Sent } from '@/core/shape';
import type { genericFormDefinition } from '@/packages/second-opinion/shell/data/formShapes';

import { ok, refuse } from '../../../answers.ts';
import { record, textOf } from '../../../requests.ts';
import type { Feature } from '../../../site.ts';

/**
 * Kept as text because it travels in JSON, where a RegExp would become an empty object. It wants
 * exactly ten digits, the first from 6 to 9, so a country code in front fails.
 */
const PHONE_NUMBER = String.raw`^[6-9]\d{9}$`;

/**
 * `time` has no `rules`, and the post doesn't look at it.
 */
const FIELDS = [
  { name: 'name', type: 'text', label: 'Your name', rules: { required: 'Please tell us your name' } },
  {
    name: 'phoneNumber',
    type: 'number',
    label: 'Phone number',
    placeholder: '10 digits',
    rules: { required: 'Please give a number that we can write to', pattern: PHONE_NUMBER },
  },
  {
    name: 'time',
    type: 'select',
    label: 'Best time (optional)',
    placeholder: 'Choose a time',
    options: [
      { value: 'morning', label: 'Morning' },
      { value: 'afternoon', label: 'Afternoon' },
      { value: 'evening', label: 'Evening' },
    ],
  },
] as const;

/** The form by which a customer asks to be told when an expert is back. */
export const notifyMe: Feature = ({ pages }) => {
  pages.get('/so/forms/consultNotifyMe', (c) =>
    ok(c, {
      fields: FIELDS,
      submitConfig: { absoluteUrl: `${new URL(c.req.url).origin}/so/notify-me` },
    } satisfies Sent<typeof genericFormDefinition>),
  );

  pages.post('/so/notify-me', record, (c) => {
    const { name, phoneNumber } = c.req.valid('json');
    // Checked here too, since a post needn't come from the form.
    const isWhole = textOf(name) && new RegExp(PHONE_NUMBER).test(textOf(phoneNumber));
    return isWhole ? ok(c) : refuse(c, 400, 'Please give your name and a phone number of 10 digits.');
  });
};
