export const FULL_NAME = { NAME: 'name', LABEL: 'Full Name', PLACEHOLDER: 'Full Name' } as const;

const ATOM = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const LOCAL_PART = String.raw`${ATOM}(?:\.${ATOM})*|".+"`;
const DOMAIN = String.raw`\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,}`;

export const EMAIL = {
  NAME: 'email',
  LABEL: 'Your Email',
  PLACEHOLDER: 'Your Email',
  EMAIL_REGEX: new RegExp(`^(?:${LOCAL_PART})@(?:${DOMAIN})$`),
  MESSAGE: 'Please enter a valid email address',
} as const;

export const PHONE_NUMBER = {
  NAME: 'phoneNumber',
  LABEL: 'Your Mobile No.',
  PLACEHOLDER: 'Your Mobile No.',
  PHONE_NUMBER_REGEX: /^[6-9]\d{9}$/,
  MESSAGE: 'Please enter a valid phone number',
} as const;

export const SUBJECT = { NAME: 'subject', LABEL: 'Subject', PLACEHOLDER: 'Subject' } as const;

export const MESSAGE = { NAME: 'message', LABEL: 'Your Message', PLACEHOLDER: 'Your Message' } as const;

export interface IUserDetails {
  name: string;
  email: string;
  phoneNumber: string;
  subject: string;
  message: string;
}
