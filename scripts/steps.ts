/*
 * Runs named checks, prints a line for each as it finishes and a summary at the end. A step that
 * rejects is turned into a failed outcome, so one broken step neither stops its neighbours nor
 * hides their results. The outcomes of all groups are gathered in one list, from which the totals
 * and the exit code are derived.
 */
import type { Outcome } from './checks.ts';

type Step = () => Promise<Outcome>;

const seconds = (since: number) => `${((performance.now() - since) / 1000).toFixed(1)} s`;

async function take(name: string, step: Step): Promise<Outcome & { name: string }> {
  const start = performance.now();
  const outcome = await step().catch((error: Error) => ({ passed: 0, failed: 1, report: error.message }));
  const { passed, failed, report } = outcome;
  // A count is shown from two tests up: 3 passed and 1 failed gives ", 3 of 4 tests", a single
  // check gives nothing.
  const tests = passed + failed > 1 ? `, ${passed} of ${passed + failed} tests` : '';
  console.log(`${failed ? '✗' : '✓'} ${name} (${seconds(start)}${tests})`);
  if (failed) console.log(`\n${report.trim()}\n`);
  return { name, ...outcome };
}

/** Takes groups of steps one after another, the steps of a group at once, and sets the exit code. */
export async function takeSteps(groups: Record<string, Step>[]): Promise<void> {
  const start = performance.now();
  const outcomes: (Outcome & { name: string })[] = [];
  for (const group of groups) {
    // Promise.all keeps the order of the entries, so the summary doesn't depend on which step
    // finishes first.
    outcomes.push(...(await Promise.all(Object.entries(group).map(([name, step]) => take(name, step)))));
  }
  const failures = outcomes.filter(({ failed }) => failed > 0);
  const listNames = (list: { name: string }[]) => list.map(({ name }) => name).join(', ');
  const sum = (key: 'passed' | 'failed') => outcomes.reduce((total, outcome) => total + outcome[key], 0);

  console.log(`\nRan ${listNames(outcomes)} in ${seconds(start)}. Failed: ${listNames(failures) || 'none'}.`);
  console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
  // Setting the code instead of exiting lets pending output and exit handlers finish.
  process.exitCode = failures.length > 0 ? 1 : 0;
}
