/*
 * Checks parseStoredJson against a record, an empty text and broken JSON.
 */
import { crashReporter } from '@/platform/diagnostics/crash-reporting';

import { parseStoredJson } from './parseStoredJson';

test('a text that is not JSON counts as absent, and its content stays out of the log', () => {
  expect(parseStoredJson('user', '{"id":1}')).toEqual({ id: 1 });
  expect(parseStoredJson('user', '')).toBeUndefined();
  // Counted first, because only the broken text may add a report: the empty one returns before the
  // parser runs.
  const logged = crashReporter.reports().length;
  expect(parseStoredJson('user', 'Anna Smith')).toBeUndefined();
  expect(crashReporter.reports()).toHaveLength(logged + 1);
  expect(JSON.stringify(crashReporter.reports())).not.toContain('Anna');
});
