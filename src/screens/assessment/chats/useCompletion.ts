import { useIsFocused } from '@react-navigation/native';
import { delay } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useEventSwitch } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';

import type { IChatState } from '../controller/useChatBox';

/** Milliseconds. Nobody waits longer at the end of a form, whatever is still unanswered. */
const PATIENCE = 8000;

type Actions = readonly IAppAction[];

interface ICompletion {
  /** Events and the claim. Never rejects. */
  prepare?: () => Promise<unknown>;
  leave: (actions: Actions) => void;
}

/**
 * Runs once for a finished form. `leave` waits for the screen's focus, since it replaces whatever is on top. Returns
 * what leaves once more, for a customer who has come back.
 */
export function useCompletion(formComplete: Actions | null, { prepare, leave }: ICompletion): (() => void) | undefined {
  const isFocused = useIsFocused();
  const [prepared, setPrepared] = useState<Actions>();
  const begun = useRef<Actions>(null);
  const left = useRef<Actions>(null);

  const begin = useEffectEvent(async (actions: Actions) => {
    await Promise.race([prepare?.(), delay(PATIENCE)]);
    setPrepared(actions);
  });
  useEffect(() => {
    if (!formComplete || begun.current === formComplete) return;
    begun.current = formComplete;
    void begin(formComplete);
  }, [formComplete]);

  const end = useEffectEvent(leave);
  useEffect(() => {
    if (!prepared || !isFocused || left.current === prepared) return;
    left.current = prepared;
    end(prepared);
  }, [prepared, isFocused]);

  return prepared && isFocused ? () => leave(prepared) : undefined;
}

/** Where a finished form leads when its configuration couldn't be had. */
const REPORT = { action: 'APP_NAV', actionData: pathTo(SCREENS.SELF_ASSESSMENT_REPORT) };

/** Returns what opens the configuration's page for a finished form, in the chat's place. */
export function useConfiguredEnding({ formConfig, formId }: IChatState): () => void {
  const { onEventSwitch } = useEventSwitch();
  const { formCompleteConfigForNativeReport: native, formCompleteConfig: other } = formConfig;
  const { action = '', actionData } = [native, other].find((configured) => configured?.action) ?? REPORT;
  return () => void onEventSwitch(action, { ...actionData, formId, shouldReplace: true });
}
