/** A customer as the app gets to know them. */
export interface Person {
  id: string;
  phoneNumber: string;
  firstName: string;
  lastName: string;
  email: string;
  emailRegistered: boolean;
  /** Has ordered before. */
  repeatUser: boolean;
  walletAmount: number;
  walletPoints: number;
  juspayCustomerId: string;
}

/** Known from the start, like Tara. Every other number belongs to somebody new. */
export const MEERA: Readonly<Person> = {
  id: '1048213',
  phoneNumber: '9000000000',
  firstName: 'Meera',
  lastName: 'Nair',
  email: 'meera.nair@example.com',
  emailRegistered: true,
  repeatUser: true,
  walletAmount: 250,
  walletPoints: 250,
  juspayCustomerId: 'cst_meera48213',
};

/** Her home page shows what the app makes of widgets in a bad shape. */
export const TARA: Readonly<Person> = {
  id: '1048404',
  phoneNumber: '9000000404',
  firstName: 'Tara',
  lastName: 'Bose',
  email: 'tara.bose@example.com',
  emailRegistered: true,
  repeatUser: true,
  walletAmount: 0,
  walletPoints: 0,
  juspayCustomerId: 'cst_tara48404',
};

/** His wallet covers any product. */
export const ROHAN: Readonly<Person> = {
  id: '1048140',
  phoneNumber: '9000000140',
  firstName: 'Rohan',
  lastName: 'Mehta',
  email: 'rohan.mehta@example.com',
  emailRegistered: true,
  repeatUser: true,
  walletAmount: 5000,
  walletPoints: 5000,
  juspayCustomerId: 'cst_rohan48140',
};

/** Pays by her linked Simpl, and no other way. */
export const KAVYA: Readonly<Person> = {
  id: '1048141',
  phoneNumber: '9000000141',
  firstName: 'Kavya',
  lastName: 'Iyer',
  email: 'kavya.iyer@example.com',
  emailRegistered: true,
  repeatUser: true,
  walletAmount: 0,
  walletPoints: 0,
  juspayCustomerId: 'cst_kavya48141',
};

/** The way he usually pays doesn't work on this phone. */
export const DEV: Readonly<Person> = {
  id: '1048142',
  phoneNumber: '9000000142',
  firstName: 'Dev',
  lastName: 'Malhotra',
  email: 'dev.malhotra@example.com',
  emailRegistered: true,
  repeatUser: true,
  walletAmount: 0,
  walletPoints: 0,
  juspayCustomerId: 'cst_dev48142',
};

/** Has seen a doctor, holds a prescription, and has two appointments ahead. */
export const ISHA: Readonly<Person> = {
  id: '1048170',
  phoneNumber: '9000000170',
  firstName: 'Isha',
  lastName: 'Kapoor',
  email: 'isha.kapoor@example.com',
  emailRegistered: true,
  repeatUser: true,
  walletAmount: 0,
  walletPoints: 0,
  juspayCustomerId: 'cst_isha48170',
};

/** Has an appointment in each of the states that the others' aren't in, and a filled-in form. */
export const NEHA: Readonly<Person> = {
  id: '1048178',
  phoneNumber: '9000000178',
  firstName: 'Neha',
  lastName: 'Joshi',
  email: 'neha.joshi@example.com',
  emailRegistered: true,
  repeatUser: true,
  walletAmount: 0,
  walletPoints: 0,
  juspayCustomerId: 'cst_neha48178',
};

/** The only one who meets pop-ups, nudges and the rating prompt. */
export const ZOYA: Readonly<Person> = {
  id: '1048240',
  phoneNumber: '9000000240',
  firstName: 'Zoya',
  lastName: 'Mirza',
  email: 'zoya.mirza@example.com',
  emailRegistered: true,
  repeatUser: true,
  walletAmount: 40,
  walletPoints: 40,
  juspayCustomerId: 'cst_zoya48240',
};

/** Comes with every password message. */
export const ONE_TIME_PASSWORD = '1234';

/** What a link in a message to Meera carries, so that she needn't log in. */
export const MEERAS_LINK_TOKEN = 'k7Qp2vXw9TzR4mNs';
