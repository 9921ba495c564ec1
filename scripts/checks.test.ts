/*
 * Checks that a folder's type errors are kept together with their indented explanations, and that
 * a folder whose name merely begins alike, `src/core-old` beside `src/core`, is left out.
 */
import { complaintsAbout } from './checks.ts';

const complaints = [
  'src/core/log.ts(1,7): error TS2322: Type mismatch.',
  "  Type 'string' is not assignable to type 'number'.",
  'src/core-old/log.ts(2,1): error TS2304: Cannot find name.',
  'src/core/http/get.ts(9,3): error TS2554: Expected 1 argument.',
  '',
];

test('only what concerns a folder is left of the complaints, whole', () => {
  const [mismatch, explanation, , argument] = complaints;
  expect(complaintsAbout('src/core', complaints.join('\n')).trim().split('\n')).toEqual([
    mismatch,
    explanation,
    argument,
  ]);
  expect(complaintsAbout('src/screens', complaints.join('\n'))).toBe('');
});
