/** "5 Jan 2026"; empty for what is no date. */
export function formatDate(moment: string | number = ''): string {
  const date = new Date(moment);
  if (Number.isNaN(date.getTime())) return '';
  // Other kinds of English say "Sept".
  return `${date.getDate()} ${date.toLocaleDateString('en-US', { month: 'short' })} ${date.getFullYear()}`;
}
