const isRun = (text: string) => /^[a-z\d]+$/i.test(text);
const isEnding = (text: string) => /^[a-z]{2,}$/i.test(text);

function isDomain(domain: string): boolean {
  const labels = domain.split('.');
  // Whatever can be an ending is one, but for the first label.
  const endingsFrom = Math.max(labels.findLastIndex((label) => !isEnding(label)) + 1, 1);
  if (endingsFrom === labels.length) return false;
  const runs = labels.slice(0, endingsFrom).join('-').split('-');
  return runs.every(isRun) && runs.slice(0, -1).every((run) => run.length >= 2);
}

/**
 * The addresses that questions can be sent with, fewer than the other forms take. Checked piece by piece,
 * since it runs at every key press, and a single pattern for it takes for ever to refuse a long text.
 */
export function isAskerEmail(text: string): boolean {
  const [local = '', domain, ...more] = text.split('@');
  return domain !== undefined && more.length === 0 && local.split(/[._]/).every(isRun) && isDomain(domain);
}
