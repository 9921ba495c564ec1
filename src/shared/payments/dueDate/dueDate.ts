const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** Today's day in a later month, or that month's last day where it has fewer: "Feb 05". */
export function dueDate(today: Date, monthsAhead: number): string {
  const endOfMonth = new Date(today.getFullYear(), today.getMonth() + monthsAhead + 1, 0);
  const day = Math.min(today.getDate(), endOfMonth.getDate());
  return `${months[endOfMonth.getMonth()]} ${String(day).padStart(2, '0')}`;
}
