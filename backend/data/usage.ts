/* Earlier ones are preferred. */
const USAGES: readonly (readonly [kind: RegExp, usage: string])[] = [
  [/ kit$/, 'Each product of the kit brings its own leaflet. Start with one, and add the others within a week.'],
  [/spray|mist/, 'Shake the bottle and spray from a hand’s width away.'],
  [/roll-on/, 'Roll over clean, dry skin and let it dry before you dress.'],
  [
    /sunscreen/,
    'Spread generously over face and neck a quarter of an hour before you go out, and again every three hours.',
  ],
  [/shampoo/, 'Massage into the wet scalp, leave on for two minutes and rinse. Two or three times a week are enough.'],
  [/conditioner|hair mask/, 'After the shampoo, spread through the lengths, wait a few minutes and rinse.'],
  [/toothpaste|gum powder/, 'Brush or massage for two minutes, in the morning and before bed.'],
  [/mouth rinse|pulling oil/, 'Swish a sip around your teeth, then spit it out.'],
  [/wash/, 'Use with plenty of water and rinse well.'],
  [/wax/, 'Spread thinly the way the hair grows, press a strip on and pull it off against it.'],
  [/body powder|dusting powder/, 'Dust onto clean, dry skin.'],
  [/tablet|capsule|resin/, 'Take with water after a meal. The label tells how many a day.'],
  [/gummies/, 'Chew them at any time of the day. The label tells how many.'],
  [/ tea$/, 'Let one bag steep in hot water for five minutes.'],
  [/powder|protein|shake|sachet| mix$/, 'Stir into a glass of water or milk and drink it fresh.'],
  [/ pads$/, 'Change every four to six hours.'],
  [/patches|strips/, 'Put onto a clean, dry place and take off after the time on the label.'],
  [/serum|solution|oil|cream|gel|lotion|balm|butter/, 'Spread a little over the clean, dry place and massage it in.'],
];

/** How a product is used, by the kind that its title names. */
export const usageOf = (title: string): string =>
  USAGES.find(([kind]) => kind.test(title.toLowerCase()))?.[1] ?? 'Use it as the label tells.';
