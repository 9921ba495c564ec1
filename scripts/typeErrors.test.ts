/*
 * Checks how compiler output is split and attributed to folders, and that a crash of the compiler
 * isn't taken for a clean result.
 */
import { run } from './tools.ts';
import { checkTypes, complaintsCausedBy, complaintsIn } from './typeErrors.ts';

jest.mock('./tools.ts');

const INSIDE =
  "src/core/log.ts(1,7): error TS2322: Type mismatch.\n  Type 'string' is not assignable to type 'number'.";
/**
 * Begins with "src/core" but not with "src/core/", so it must not count as inside.
 */
const NEIGHBOUR = 'src/core-old/log.ts(2,1): error TS2304: Cannot find name.';
const CALLER = 'src/screens/home/Home.tsx(9,3): error TS2554: Expected 1 argument.';

test('a folder answers for its own faults and for what it broke elsewhere, not for what was broken before', () => {
  const now = complaintsIn(`${[INSIDE, NEIGHBOUR, CALLER].join('\n')}\n`);
  // The neighbour's wording differs from before, but file, line and error code agree, so it is
  // still an old complaint.
  const before = complaintsIn(`${INSIDE}\n${NEIGHBOUR.replace('name', 'name, or 3 more')}`);
  expect(complaintsCausedBy(['src/core'], now, before).map((complaint) => complaint.trim())).toEqual([INSIDE, CALLER]);
});

test('a compiler that breaks off has not found the folder sound', async () => {
  // This output holds no "error TS" code, which is how a crash is told from complaints.
  jest.mocked(run).mockResolvedValue({ isOk: false, output: 'spawn tsc ENOENT' });
  await expect(checkTypes(['src/core'])).rejects.toThrow('broke off');
});
