/** What customers say, in the lines of its picture. */
export const TESTIMONIALS: Readonly<Record<string, { name: string; lines: readonly string[] }>> = {
  'priya-menon': {
    name: 'Priya, Kochi',
    lines: ['I feel like myself again.', 'It took ten weeks,', 'as the doctor had said.'],
  },
  'arjun-desai': { name: 'Arjun, Surat', lines: ['I sleep at eleven now,', 'not at two.'] },
  'farah-khan': {
    name: 'Farah, Lucknow',
    lines: ['Somebody called to ask', 'how I was doing.', 'That was new to me.'],
  },
  'joseph-dias': { name: 'Joseph, Panaji', lines: ['Ordered on Monday,', 'here on Wednesday.'] },
};
