import type { PropertyBuilder } from '../types';
import { anything, context, flag, number, properties, text } from '../vocabulary';

const formType = text('formType', '');

export const processSelfAssessmentViewed = properties({
  'Entry Point': text('entrypoint', ''),
  formType,
});

export const processSelfAssessmentUserName = properties({
  Name: text('name', ''),
  formType,
});

export const processSelfAssessmentCategory = properties({
  Category: text('category', ''),
  formType,
});

export const processSelfAssessmentQuestions = properties({
  Question: text('question', ''),
  Answer: text('answer', ''),
  'Answer Number': text('option', ''),
  formType,
});

/** Named by the question: height, age and the like. */
export const processSelfAssessmentBasicDetails: PropertyBuilder<object> = (details) => ({ ...details });

export const processSelfAssessmentSubmitted = properties({
  Category: text('category', ''),
  'Phone Number': context('user.phoneNumber'),
  formType,
});

export const processFormViewed = properties({
  Email: text('Email', ''),
  Page: text('Page', ''),
  LUMO: flag('LUMO', false),
  URL: text('URL', ''),
  email: text('email', ''),
  isLoggedIn: anything('isLoggedIn', ''),
  platform: text('platform', ''),
  'user type': (_: object, { user }) => (user?.repeatUser ? 'repeat' : 'new user'),
});
export const processFormStarted = processFormViewed;

const processScores = properties({
  Category: text('formCategory', ''),
  Score: number('finalScore', 0),
  'Redirection PDP': text('productKey', ''),
  'Diagnosis category': text('category', ''),
  'Diagnosis concern': text('concern', ''),
  'Diagnosis severity': text('severity', ''),
  'Diagnosis stage': text('stage', ''),
  from: text('from', ''),
});

type MiniAssessment = Parameters<typeof processScores>[0] & { readonly eventData?: object | null };

export const processMiniAssessmentComplete: PropertyBuilder<MiniAssessment> = (data, dataLayer) => ({
  ...processScores(data, dataLayer),
  ...data.eventData,
});
