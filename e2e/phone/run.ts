// Tells one story on one phone, in a process of its own: node e2e/phone/run.ts <platform> <bundle> <name of the story>
import { Worker } from 'node:worker_threads';

import { createCustomer } from './customer.ts';
import type { Platform } from './modules/types.ts';
import { Phone } from './phone.ts';
import { findStories } from './story.ts';

/** Milliseconds. The longest story takes half a minute: this ends one that is caught in a loop. */
const PATIENCE = 300_000;
new Worker(`setTimeout(() => process.kill(${process.pid}, 'SIGKILL'), ${PATIENCE})`, { eval: true }).unref();

const [platform, bundle, name] = process.argv.slice(2) as [Platform, string, string];
const story = (await findStories()).find((it) => it.name === name);
if (!story) throw new Error(`There is no story "${name}".`);

const phone = new Phone({ ...story, platform, bundle });
process.on('uncaughtException', phone.report);
process.on('unhandledRejection', phone.report);
await story.tell(createCustomer(phone)).catch(phone.report);
for (const [fault, screen] of phone.faults) console.log(`On ${screen}: ${fault}`);
const { unanswered } = phone.silence;
if (unanswered.size > 0) console.log(`Never answered: ${[...unanswered].join(', ')}`);
process.exit(phone.faults.size > 0 ? 1 : 0);
