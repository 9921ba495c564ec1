/*
 * Tells the app what the one who asks may do, with one of two fixed answers: one for customers,
 * one for guests.
 */
import type { Sent } from '@/core/shape';
import type { me as meAnswer } from '@/packages/second-opinion/shell/data/me';

import { ok } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import type { Feature } from '../../site.ts';

// Refused, a guest couldn't even read the community.
const GUEST = { permissions: {} } satisfies Sent<typeof meAnswer>;

const CUSTOMER = {
  permissions: { questions: { post: false } },
  preferences: { language: 'English' },
} satisfies Sent<typeof meAnswer>;

/**
 * Only whether a customer is found matters; nothing of their own enters the answer.
 */
export const me: Feature = ({ pages, shared }) => {
  pages.get('/so/me', (c) => ok(c, shared(newCustomers).whoAsks(c) ? CUSTOMER : GUEST));
};
