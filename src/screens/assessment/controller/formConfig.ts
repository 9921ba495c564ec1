import { useQuery } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { appAction } from '@/core/actions';
import { fetchResource } from '@/core/http';
import { anyRecord, list, number, record, type Shaped, text } from '@/core/shape';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { type HeightConfig, heightConfig } from '../chat-view/heightConfig';

const limits = record({ lowerLimit: number, upperLimit: number, message: text });
const validation = record({ age: limits, weight: limits });
export type IValidation = Shaped<typeof validation>;

const completion = record({ action: text, actionData: anyRecord });
const events = list(appAction);

export const formConfig = record({
  chat: record({ validation, height: heightConfig }),
  /** What follows a finished form that brings no actions of its own. */
  formCompleteConfigForNativeReport: completion,
  formCompleteConfig: completion,
  analyticEvents: record({
    onLoad: events,
    onSubmit: events,
    onQuestionUndo: events,
    languageChanged: events,
    categoryViewed: events,
  }),
});
export type FormConfig = Shaped<typeof formConfig>;

const CONFIGURED_SOURCES = ['updateprofile', 'form', 'dav2'];
const NO_CONFIG: FormConfig = {};

async function fetchFormConfig(): Promise<FormConfig> {
  try {
    const config = formConfig((await fetchResource(API_URL.FORM_CONFIG)).data);
    if (!config) throw new Error('The answer holds no form configuration.');
    return config;
  } catch (error) {
    apiErrorToastAndEvent({ error });
    throw error;
  }
}

/** Asked anew by each chat, which goes on with its defaults until it has come. */
export function useFormConfig(source: string) {
  const enabled = CONFIGURED_SOURCES.includes(source);
  const { data, refetch } = useQuery({
    queryKey: ['form-config', source],
    queryFn: fetchFormConfig,
    enabled,
    staleTime: 0,
    gcTime: 0,
  });

  /** For what can't do without it: asks once more if it is missing. Never rejects. */
  async function ensureFormConfig(): Promise<void> {
    if (enabled && !data) await refetch({ cancelRefetch: false });
  }

  return { formConfig: data ?? NO_CONFIG, ensureFormConfig };
}

const hasLists = ({ feetOptionsList, inchesOptionList }: HeightConfig) =>
  !!feetOptionsList?.length && !!inchesOptionList?.length;

async function fetchHeightConfig(): Promise<HeightConfig> {
  const height = (await fetchFormConfig()).chat?.height;
  if (!height || !hasLists(height)) throw new Error('The form configuration holds no lists for a height.');
  return height;
}

/** Not every form asks for the configuration, and its request may have failed: then the height step asks itself. */
export function useHeightConfig(given: HeightConfig) {
  const isGiven = hasLists(given);
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['height-config'],
    queryFn: fetchHeightConfig,
    enabled: !isGiven,
    staleTime: Infinity,
  });
  return { config: isGiven ? given : data, hasFailed: isError && !isFetching, retry: () => void refetch() };
}
