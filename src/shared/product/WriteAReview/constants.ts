/*
 * Holds the wording, field names and patterns of the review form. The form's field list and the
 * row of stars read them from here, so a change of wording needs no change in the components.
 */
import { EMAIL_REGEX } from '@/lumo/src/utils/validation';

export const WRITE_A_REVIEW = 'Write a Review';
export const RATE_THIS_PRODCT = 'Rate this Product';
export const NAME = 'Name';
export const EMAIL = 'E-mail';
export const TITLE_OF_REVIEW = 'Title of Review';
export const YOUR_REVIEW = 'Your Review';
export const SUBMIT_REVIEW = 'Submit Review';

/**
 * These must match the field names of the review values, since the form stores each text under its
 * key.
 */
export const NAME_KEY = 'name';
export const EMAIL_KEY = 'email';
export const REVIEW_TITLE_KEY = 'reviewTitle';
export const YOUR_REVIEW_KEY = 'reviewDescription';

export const ENTER_YOUR_NAME_PLACEHOLDER = 'Enter your name';
export const EMAIL_PLACEHOLDER = 'asha.rao@example.com';
export const REVIEW_TITLE_PLACEHOLDER = 'give your review a title';
export const YOUR_REVIEW_PLACEHOLDER = 'how was your overall experience?';

export const NAME_ERROR_MESSAGE = 'Name is required';
export const EMAIL_ERROR_MESSAGE = 'Email is required';
export const REVIEW_TITLE_ERROR_MESSAGE = 'Review Title is required';
export const YOUR_REVIEW_ERROR_MESSAGE = 'Review is required';
/**
 * Shown when a name is there but isn't one run of letters: "Asha" passes, "Asha Rao" fails at the
 * space.
 */
export const ENTER_VALID_NAME = 'Please enter a valid name';
export const ENTER_VALID_EMAIL = 'Please enter a valid email';

/** One word: a review is published under a first name. */
export const TEXT_PATTERN = /^[A-Za-z]+$/i;
export const EMAIL_PATTERN = EMAIL_REGEX;

/**
 * The star row also uses these words as React keys, so no two may be alike.
 */
export const HORRIBLE = 'Horrible';
export const BAD = 'Bad';
export const AVERAGE = 'Average';
export const GOOD = 'Good';
export const EXCELLENT = 'Excellent';
