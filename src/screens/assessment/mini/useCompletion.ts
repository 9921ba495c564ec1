/*
 * Runs the steps that follow a finished form, each at most once for the life of the hook. An
 * effect looks again whenever completion, focus or login changes, and goOn picks what is due:
 * report, then claim once logged in, then the login screen or the result if this screen is in
 * front.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { goBack } from '@/actions';
import { SCREENS } from '@/core/navigation/screenNames';
import { useRawUserStore } from '@/session/user';

interface ICompletion {
  isFinished: boolean;
  /** Each of these is called once at most. */
  report: () => void;
  claim: () => void;
  showResult: () => void;
}

const LOGIN_REQUEST = {
  setPrevPageAsInterstitial: true,
  shouldSkipSignUpOrLoginNavigation: true,
  signUpNavigationRoute: SCREENS.MINIASSESSMENT_QUESTIONS,
  loginNavigationRoute: SCREENS.MINIASSESSMENT_QUESTIONS,
};

type Deed = 'report' | 'claim' | 'logIn' | 'showResult' | 'leave';

/** Leads a finished form through the login to its result. Tells whether it waits for that login. */
export function useCompletion({ isFinished, report, claim, showResult }: ICompletion): boolean {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isLoggedIn = useRawUserStore(({ user }) => !!user.isLoggedIn);
  const done = useRef(new Set<Deed>());
  const wasFocused = useRef(isFocused);

  function once(deed: Deed, run: () => void): boolean {
    if (done.current.has(deed)) return false;
    // Marked before the run, so a deed that throws or leads back here isn't repeated.
    done.current.add(deed);
    run();
    return true;
  }

  const goOn = useEffectEvent((hasComeBack: boolean) => {
    once('report', report);
    if (isLoggedIn) once('claim', claim);
    // The result takes the place of whichever screen is in front.
    if (!isFocused) return;
    const hasLedOn = isLoggedIn
      ? once('showResult', showResult)
      : once('logIn', () => navigation.navigate(SCREENS.AUTH, LOGIN_REQUEST));
    // Coming back with nothing new to open, such as from a login that was given up, leaves this
    // screen too.
    if (!hasLedOn && hasComeBack) once('leave', () => goBack(navigation));
  });

  useEffect(() => {
    const hasComeBack = isFocused && !wasFocused.current;
    // Updated after the comparison, or a return would never be noticed.
    wasFocused.current = isFocused;
    if (isFinished) goOn(hasComeBack);
  }, [isFinished, isFocused, isLoggedIn]);

  return isFinished && (!isLoggedIn || !isFocused);
}
