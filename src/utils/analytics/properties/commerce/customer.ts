/*
 * Words a customer for the events: wallet balance, kind of user and phone number, with fixed texts
 * where a fact is missing.
 */
import type { IAnalyticsUser } from '../../hub/types';

type User = IAnalyticsUser | null | undefined;

export const walletBalance = (user: User): unknown => user?.walletPoints || '0';

export const loggedInWalletBalance = (user: User): unknown => (user?.isLoggedIn ? user.walletPoints : '-');

export function userType(user: User): '-' | 'Repeat' | 'New' {
  if (!user?.isLoggedIn) return '-';
  return user.repeatUser ? 'Repeat' : 'New';
}

/**
 * Eleven or twelve digits after the plus; 91 and a ten-digit number make twelve.
 */
const INTERNATIONAL = /^\+\d{11,12}$/;

export function getPhoneWithCountryCode(phone: string | number | null = ''): string {
  const text = String(phone ?? '');
  return INTERNATIONAL.test(text) ? text : `+91${text}`;
}
