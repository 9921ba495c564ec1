/** What somebody suffers from, what they tell about it, and what a doctor advises. */
export type Topic = readonly [trouble: string, story: string, advice: string];

/** By the shop's categories. */
export const TOPICS: Readonly<Record<string, readonly Topic[]>> = {
  hair: [
    [
      'hair fall after a shower',
      'The drain is full every morning.',
      'Up to a hundred hairs a day is normal. If it is more, have your iron and thyroid checked.',
    ],
    [
      'dandruff in winter',
      'My scalp itches and the flakes show on dark clothes.',
      'Use a medicated shampoo twice a week, and leave it on for five minutes.',
    ],
    [
      'thinning at the crown',
      'I can see my scalp in photos.',
      'Thinning responds best when it is treated early, with a serum every night.',
    ],
  ],
  hygiene: [
    [
      'body odour',
      'It is back by noon, even after a morning bath.',
      'Dry yourself well, wear cotton, and put on an antiperspirant at night.',
    ],
    ['sweaty feet', 'My socks are damp after an hour.', 'Change between two pairs of shoes, and dry between the toes.'],
    [
      'a rash from sweat',
      'It comes every summer in the folds of the skin.',
      'Keep the folds dry, and avoid creams with steroids.',
    ],
  ],
  nutrition: [
    [
      'low vitamin D',
      'My report says 14, and I work indoors.',
      'That level needs a course of supplements and some morning sun.',
    ],
    [
      'tiredness after lunch',
      'I can hardly keep my eyes open at three.',
      'Eat less rice and more dal at lunch, and walk for ten minutes afterwards.',
    ],
    ['too little protein', 'We are vegetarians at home.', 'Add curd, paneer, sprouts or soya to every meal.'],
  ],
  weight: [
    [
      'belly fat',
      'I sit at a desk for ten hours a day.',
      'No exercise burns fat in one place. Eat a little less, and lift weights twice a week.',
    ],
    [
      'late-night cravings',
      'I eat well all day and then raid the fridge.',
      'They often mean too small a dinner. Add protein and fibre to it.',
    ],
    [
      'a weight plateau',
      'I lost four kilos and then nothing more.',
      'A lighter body needs less. Look at your portions again.',
    ],
  ],
  beard: [
    [
      'a patchy beard',
      'The cheeks stay almost bare.',
      'Beards fill in until about thirty. Round, smooth patches should be looked at.',
    ],
    [
      'itching under the beard',
      'It started when I let it grow.',
      'Wash it with a mild cleanser, and oil the skin beneath.',
    ],
    ['ingrown hairs', 'I get red bumps on the neck after shaving.', 'Shave with the grain, with a fresh single blade.'],
  ],
  skin: [
    [
      'acne on the jawline',
      'I never had it as a teenager.',
      'Use a gentle cleanser and salicylic acid, and do not pick at it.',
    ],
    [
      'dark spots',
      'Every pimple leaves a mark for months.',
      'Sunscreen every day does more than any serum. Niacinamide helps too.',
    ],
    [
      'dry, tight skin',
      'It flakes around the nose and mouth.',
      'Use lukewarm water, and moisturise while the skin is still damp.',
    ],
  ],
  performance: [
    [
      'low stamina',
      'I am out of breath sooner than a year ago.',
      'Sleep, exercise and less alcohol come first. Have your sugar checked.',
    ],
    [
      'performance anxiety',
      'The more I think about it, the worse it gets.',
      'It is common and treatable. Talking to your partner takes off much of the pressure.',
    ],
    [
      'low desire',
      'Work has been very stressful.',
      'Stress is the usual cause, but thyroid and testosterone are worth a test.',
    ],
  ],
  sleep: [
    [
      'waking at 3 am',
      'I fall asleep easily, then lie awake for hours.',
      'Get up at the same time every day, and have no coffee after noon.',
    ],
    [
      'loud snoring',
      'My family hears it in the next room.',
      'Sleep on your side. Pauses in breathing call for a sleep study.',
    ],
    [
      'sleep after night shifts',
      'I never get more than four hours by day.',
      'Darken the room fully, and keep the same hours on days off.',
    ],
  ],
  pcos: [
    [
      'irregular periods',
      'My cycle is anything from 30 to 60 days.',
      'Keep a calendar, and ask for a hormone test and an ultrasound.',
    ],
    [
      'facial hair with PCOS',
      'It grows on the chin and upper lip.',
      'It comes from raised androgens, which can be treated.',
    ],
    [
      'weight gain with PCOS',
      'I eat the same as I always did.',
      'Insulin is often the cause. Losing even five percent helps the cycle.',
    ],
  ],
  'intimate-care': [
    [
      'itching during periods',
      'It starts on the second day.',
      'Change pads every four hours, and try an unscented kind.',
    ],
    [
      'repeated urine infections',
      'This is the third one this year.',
      'Drink more water, and have a urine culture before the next antibiotic.',
    ],
    [
      'chafing on the thighs',
      'It burns after every long walk.',
      'Wear longer cotton shorts, and use a plain barrier balm.',
    ],
  ],
  'oral-care': [
    [
      'bleeding gums',
      'I see blood when I brush.',
      'Keep brushing with a soft brush, floss daily, and have the tartar removed.',
    ],
    ['sensitive teeth', 'Cold water makes me wince.', 'Use a toothpaste for sensitive teeth, and do not rinse it off.'],
    ['bad breath', 'Mouthwash only hides it for an hour.', 'Clean your tongue and between the teeth every night.'],
  ],
  'personal-care': [
    ['cracked heels', 'They hurt when I walk barefoot.', 'Put on a urea cream at night, under cotton socks.'],
    ['chapped lips', 'Lip balm no longer helps.', 'Change to a plain, unflavoured balm, and do not lick them.'],
    ['dark underarms', 'I shave twice a week.', 'Friction and perfume darken the skin. Try a deodorant without scent.'],
  ],
};
