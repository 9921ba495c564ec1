import type { Assortment } from './assortment.ts';

// oxfmt-ignore
export const ZORVAN: Assortment = {
  products: {
    hair: {
      'hair-fall': [
        [1001, 'Onion Shampoo', '200 ml', 399, 329, 4.4, 12480,
          'Cleans gently, so that less hair breaks', 'onion extract, biotin, plant keratin'],
        [1006, 'Onion Hair Oil', '150 ml', 449, 379, 4.3, 8920,
          'Feeds dry roots overnight', 'onion seed oil, bhringraj, almond oil'],
        [1007, 'Caffeine Conditioner', '200 ml', 379, 319, 4.2, 2140,
          'Keeps thin hair from tangling and tearing', 'caffeine, argan oil, rice protein'],
        [1008, 'Hair Vitamin Gummies', '60 gummies', 699, 549, 4.1, 6310,
          'Two a day with what hair is made of', 'biotin, zinc, folic acid'],
      ],
      'hair-growth': [
        [1002, 'Rosemary Hair Growth Serum', '50 ml', 699, 549, 4.3, 9350,
          'Wakes up tired roots without weighing hair down', 'rosemary extract, pea peptides, caffeine'],
        [1009, 'Minoxidil 5% Scalp Solution', '60 ml', 799, 679, 4.2, 15230,
          'Slows hair loss and thickens what grows', 'minoxidil', { isDoctorAdvised: true }],
        [1010, 'Finasteride 1 mg Tablets', '30 tablets', 599, 499, 4.1, 3120,
          'Holds back the hormone that thins hair', 'finasteride', { isRx: true }],
      ],
      dandruff: [
        [1011, 'Ketoconazole Anti-Dandruff Shampoo', '100 ml', 349, 299, 4.5, 5470,
          'Clears flakes and the itch that comes with them', 'ketoconazole, salicylic acid, aloe vera'],
      ],
    },
    beard: {
      'beard-growth': [
        [1003, 'Beard Growth Oil', '30 ml', 449, 399, 4.2, 7260,
          'Helps patchy beards to fill in', 'sesame oil, hibiscus, vitamin E'],
        [1012, 'Beard Growth Serum', '30 ml', 649, 519, 4.0, 1830,
          'Light and quickly absorbed, for every morning', 'pea peptides, caffeine, niacinamide'],
      ],
      'beard-care': [
        [1013, 'Sandalwood Beard Balm', '50 g', 399, 339, 4.4, 2950,
          'Softens coarse hair and keeps it in shape', 'shea butter, beeswax, sandalwood oil'],
        [1014, 'Charcoal Beard Wash', '100 ml', 349, 279, 4.3, 1640,
          'Takes out dust and smoke, leaves the softness', 'activated charcoal, aloe vera, coconut cleansers'],
      ],
      shaving: [
        [1015, 'Cooling Shaving Gel', '150 ml', 299, 249, 4.2, 980,
          'A close shave without the burn', 'menthol, aloe vera, chamomile'],
        [1016, 'After-Shave Balm', '100 ml', 329, 279, 4.3, 1120,
          'Calms the skin after the razor', 'witch hazel, allantoin, cucumber extract', { stock: 3 }],
      ],
    },
    skin: {
      'dark-spots': [
        [1005, 'Vitamin C Face Wash', '100 ml', 299, 249, 4.3, 11020,
          'Brightens dull skin with every wash', 'vitamin C, orange peel, glycerine'],
        [1017, 'Vitamin C Face Serum', '30 ml', 599, 479, 4.2, 6840,
          'Evens out marks that pimples and sun have left', 'vitamin C, hyaluronic acid, ferulic acid'],
      ],
      acne: [
        [1018, 'Salicylic Acid Face Wash', '100 ml', 329, 279, 4.4, 8150,
          'Opens blocked pores and dries up pimples', 'salicylic acid, green tea, zinc'],
        [1019, 'Tea Tree Spot Gel', '20 g', 249, 209, 4.1, 2380,
          'For the pimple that turns up before the party', 'tea tree oil, niacinamide, neem'],
        [1020, 'Adapalene 0.1% Gel', '15 g', 289, 259, 4.3, 1490,
          'Keeps pores clear for good', 'adapalene', { isRx: true }],
      ],
      'sun-protection': [
        [1021, 'Matte Sunscreen SPF 50', '50 g', 449, 369, 4.5, 9760,
          'No white film, no shine, all day outdoors', 'zinc oxide, titanium dioxide, vitamin E'],
      ],
      'dry-skin': [
        [1022, 'Ceramide Face Cream', '50 g', 399, 339, 4.3, 2070,
          'Closes the cracks through which skin dries out', 'ceramides, squalane, panthenol'],
        [1023, 'Cocoa Body Lotion', '300 ml', 349, 299, 4.4, 3310,
          'Soft until the next shower', 'cocoa butter, glycerine, oat extract'],
      ],
    },
    nutrition: {
      'daily-health': [
        [1004, 'Daily Multivitamin Tablets', '60 tablets', 599, 499, 4.4, 14390,
          'Twenty-three vitamins and minerals at breakfast', 'vitamin D3, vitamin B12, zinc, magnesium'],
        [1024, 'Omega-3 Capsules', '60 capsules', 749, 599, 4.3, 5240,
          'For heart, eyes and joints', 'purified fish oil, vitamin E'],
      ],
      muscles: [
        [1025, 'Cocoa Whey Protein', '1 kg', 2499, 1999, 4.5, 7680,
          'Twenty-five grams of protein in every scoop', 'whey isolate, cocoa, digestive enzymes'],
        [1026, 'Creatine Powder', '250 g', 899, 699, 4.6, 4120,
          'For one more repetition, and the next', 'creatine monohydrate'],
      ],
      joints: [
        [1027, 'Glucosamine Joint Tablets', '60 tablets', 849, 699, 4.1, 1270,
          'Keeps knees moving smoothly', 'glucosamine, turmeric extract, boswellia'],
      ],
      digestion: [
        [1028, 'Psyllium Fibre Powder', '300 g', 399, 339, 4.2, 1940,
          'A light stomach in the morning', 'psyllium husk, fennel, ginger'],
        [1029, 'Probiotic Capsules', '30 capsules', 599, 499, 4.3, 2210,
          'Twenty billion good bacteria for the gut', 'lactobacillus, bifidobacterium, inulin', { backInDays: 6 }],
      ],
    },
    weight: {
      'weight-loss': [
        [1030, 'Green Coffee Capsules', '60 capsules', 649, 519, 3.9, 3860,
          'Takes the edge off between meals', 'green coffee extract, chromium, garcinia'],
        [1031, 'Apple Cider Vinegar Tablets', '15 tablets', 399, 329, 4.1, 6920,
          'All of the vinegar, none of the taste', 'apple cider vinegar, vitamin B12, pomegranate'],
        [1032, 'Lemon Green Tea', '25 bags', 299, 249, 4.3, 2750,
          'A warm cup in place of a snack', 'green tea, lemon peel, tulsi'],
        [1033, 'Vanilla Meal Shake', '500 g', 1199, 949, 4.0, 1880,
          'A full meal with two hundred calories', 'pea protein, oats, flaxseed, vanilla'],
        [1034, 'Orlistat 120 mg Capsules', '30 capsules', 1299, 1099, 4.0, 640,
          'Lets part of the fat of a meal pass by', 'orlistat', { isRx: true }],
      ],
      'weight-gain': [
        [1035, 'Banana Mass Gain Protein', '1 kg', 1799, 1449, 4.2, 2330,
          'Four hundred calories that are easy to drink', 'whey protein, oats, banana, dates'],
      ],
    },
    performance: {
      stamina: [
        [1036, 'Shilajit Resin', '20 g', 1499, 1199, 4.4, 10870,
          'Strength from the Himalayas, a pea-sized piece a day', 'purified shilajit'],
        [1037, 'Ashwagandha Tablets', '60 tablets', 499, 399, 4.3, 8640,
          'More energy by day, more rest at night', 'ashwagandha root extract, black pepper'],
        [1038, 'Ginseng Energy Capsules', '30 capsules', 699, 559, 4.1, 1530,
          'For long days without a third coffee', 'red ginseng, vitamin B6, guarana'],
      ],
      vitality: [
        [1039, 'Fenugreek Vitality Tablets', '60 tablets', 899, 719, 4.0, 2460,
          'Supports healthy testosterone', 'fenugreek, safed musli, zinc'],
        [1040, 'Sildenafil 50 mg Tablets', '10 tablets', 699, 599, 4.3, 1910,
          'Helps when it matters, within the hour', 'sildenafil', { isRx: true }],
      ],
    },
    sleep: {
      'falling-asleep': [
        [1041, 'Melatonin Sleep Gummies', '30 gummies', 599, 479, 4.3, 7410,
          'Half an hour to a heavy head', 'melatonin, passion flower, chamomile'],
        [1042, 'Valerian Night Tablets', '60 tablets', 549, 449, 4.1, 1360,
          'Sleep through without a heavy morning', 'valerian root, tagara, magnesium'],
        [1043, 'Chamomile Night Tea', '25 bags', 279, 229, 4.5, 3080,
          'The last cup of the day', 'chamomile, lavender, liquorice root'],
        [1044, 'Lavender Pillow Mist', '100 ml', 399, 319, 4.4, 870,
          'Two sprays, and the day is over', 'lavender oil, vetiver, distilled water'],
      ],
      stress: [
        [1045, 'Magnesium Calm Powder', '200 g', 799, 649, 4.2, 1150,
          'Loosens tense muscles after work', 'magnesium glycinate, lemon balm, theanine'],
        [1046, 'Brahmi Focus Capsules', '60 capsules', 449, 379, 4.0, 42,
          'A quieter head in a loud week', 'brahmi, shankhpushpi, gotu kola'],
      ],
    },
    hygiene: {
      'body-odour': [
        [1047, 'Charcoal Body Wash', '250 ml', 349, 289, 4.4, 4550,
          'Washes off sweat, not only its smell', 'activated charcoal, tea tree oil, menthol'],
        [1048, 'Cedarwood Deodorant Spray', '150 ml', 299, 239, 4.2, 3720,
          'Fresh for a day, without aluminium', 'cedarwood, zinc ricinoleate, sage'],
      ],
      sweat: [
        [1049, 'Cooling Body Powder', '150 g', 249, 209, 4.1, 1290,
          'Dry where clothes rub', 'corn starch, menthol, zinc oxide'],
        [1050, 'Peppermint Foot Spray', '100 ml', 279, 229, 4.0, 610,
          'Shoes off, no worries', 'peppermint oil, alum, witch hazel'],
      ],
      itching: [
        [1051, 'Clotrimazole Dusting Powder', '100 g', 189, 169, 4.4, 2640,
          'Ends the itch of a fungal infection', 'clotrimazole, corn starch'],
        [1052, 'Neem Intimate Wash', '100 ml', 329, 269, 4.3, 1980,
          'Mild enough for every day', 'neem, lactic acid, aloe vera'],
      ],
      'clean-hands': [
        [1053, 'Pocket Hand Gel', '50 ml', 99, 89, 4.2, 5330,
          'Clean hands where there is no tap', 'alcohol, glycerine, lemongrass', { isDiscontinued: true }],
      ],
    },
  },
  sizes: [
    [1101, 1001, '400 ml', 749, 599],
    [1102, 1004, '120 tablets', 1099, 849],
    [1103, 1005, '200 ml', 549, 429],
    [1104, 1025, '2 kg', 4699, 3599],
  ],
  kits: [
    [1201, 'Hair Fall Control Kit', [1001, 1006, 1008], 1149, 4.4, 4210,
      'Wash, oil and vitamins for three months'],
    [1202, 'Beard Care Kit', [1014, 1003, 1013], 929, 4.5, 1730,
      'Everything between the first stubble and a full beard'],
    [1203, 'Clear Skin Kit', [1018, 1019, 1021], 769, 4.3, 2590,
      'Clean in the morning, calm at night, covered in between'],
    [1204, 'Sound Sleep Kit', [1041, 1043, 1044], 899, 4.4, 16,
      'An evening routine that ends in bed'],
  ],
  gift: [1901, 'Mini Charcoal Face Wash', '30 ml', 129, 0, 0, 0,
    'A travel size of our deep cleaner', 'activated charcoal, aloe vera'],
};
