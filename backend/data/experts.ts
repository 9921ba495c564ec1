export type ExpertStatus = 'ACTIVE' | 'AWAY' | 'BUSY';

export interface Expert {
  id: number;
  name: string;
  title: string;
  qualifications: readonly string[];
  status: ExpertStatus;
  years: number;
  stars: number;
  languages: readonly string[];
  /** The last expert names none. */
  specialities?: readonly string[];
  about: string;
}

/** Each as a back end finds them at its start. The first has answered the most questions. */
export const EXPERTS: readonly Readonly<Expert>[] = [
  {
    id: 7001,
    name: 'Dr. Ananya Rao',
    title: 'Dermatologist',
    qualifications: ['MBBS, MD'],
    status: 'ACTIVE',
    years: 14,
    stars: 4.9,
    languages: ['English', 'Hindi', 'Kannada'],
    specialities: ['Hair loss', 'Acne', 'Hormones'],
    about: 'Looks for the cause before she writes a prescription, and tells you how long a treatment will really take.',
  },
  {
    id: 7002,
    name: 'Dr. Vikram Sethi',
    title: 'Dermatologist',
    qualifications: ['MBBS, DVD'],
    status: 'ACTIVE',
    years: 12,
    stars: 4.8,
    languages: ['English', 'Hindi', 'Marathi'],
    specialities: ['Hair loss', 'Scalp care', 'Skin'],
    about: 'Twelve years at a hospital in Pune. Answers with a drawing when words are not enough.',
  },
  {
    id: 7003,
    name: 'Dr. Kavita Iyer',
    title: 'Family physician',
    qualifications: ['MBBS, DCH'],
    status: 'ACTIVE',
    years: 16,
    stars: 4.8,
    languages: ['English', 'Tamil', 'Hindi'],
    specialities: ['Child health', 'Nutrition', 'Hygiene'],
    about: 'Has seen three generations of the same families, and knows which worries can wait.',
  },
  {
    id: 7004,
    name: 'Dr. Rohan Das',
    title: 'Nutritionist',
    qualifications: ['MBBS', 'MSc Clinical Nutrition'],
    status: 'BUSY',
    years: 9,
    stars: 4.6,
    languages: ['English', 'Bengali'],
    specialities: ['Nutrition', 'Weight'],
    about: 'Plans meals around what your family cooks anyway.',
  },
  {
    id: 7005,
    name: 'Dr. Sana Qureshi',
    title: 'General physician',
    qualifications: ['MBBS, MD'],
    status: 'AWAY',
    years: 11,
    stars: 4.7,
    languages: ['English', 'Hindi', 'Urdu'],
    specialities: ['General medicine', 'Sleep', 'Thyroid'],
    about: 'Reads your blood test with you, line by line.',
  },
  {
    id: 7006,
    name: 'Dr. Leela Nair',
    title: 'Ayurvedic physician',
    qualifications: ['BAMS'],
    status: 'AWAY',
    years: 7,
    stars: 4.5,
    languages: ['English', 'Malayalam'],
    about: 'Starts with sleep, meals and movement, and says so when those will not be enough.',
  },
];

/** The experts of one back end, whose `status` may change: `shared(newExperts)`. */
export const newExperts = (): Expert[] => EXPERTS.map((expert) => ({ ...expert }));

/** "Dr. Ananya Rao" has the picture "dr-ananya-rao". */
export const fileNameOf = (name: string): string => name.toLowerCase().replaceAll(/\W+/g, '-');

export const avatarOf = (name: string, origin: string): string => `${origin}/images/people/${fileNameOf(name)}.svg`;
