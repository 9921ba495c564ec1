/*
 * Supplies the settings that surround the chat: limits for typed ages and weights, the height
 * wheels, where a finished form leads and which events are reported. The keys under `validation`
 * match the keys of the chat's steps.
 */
import { range } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { formConfig } from '@/screens/assessment/controller/formConfig';

import { event } from './chatForms.ts';

/**
 * `range` leaves out its end, hence the + 1: `wheel(4, 7)` gives 4, 5, 6 and 7.
 */
const wheel = (first: number, last: number) => range(first, last + 1).map((value) => ({ label: String(value), value }));

export const FORM_CONFIG = {
  chat: {
    validation: {
      age: { lowerLimit: 18, upperLimit: 99, message: 'Please enter an age from 18 to 99' },
      weight: { lowerLimit: 30, upperLimit: 250, message: 'Please enter a weight from 30 to 250 kg' },
    },
    height: {
      feetOptionsList: wheel(4, 7),
      inchesOptionList: wheel(0, 11),
      initialValues: { feetLabel: 'ft', inchesLabel: 'in' },
      option: 3,
    },
  },
  formCompleteConfigForNativeReport: { action: 'APP_NAV', actionData: { path: 'SelfAssessmentReport' } },
  analyticEvents: {
    onLoad: [event('Form Opened')],
    onSubmit: [event('Form Submitted')],
    onQuestionUndo: [event('Form Question Undone')],
    languageChanged: [event('Form Language Changed')],
    categoryViewed: [event('Form Categories Viewed')],
  },
} satisfies Sent<typeof formConfig>;
