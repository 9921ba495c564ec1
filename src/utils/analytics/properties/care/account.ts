import type { PropertyBuilder } from '../types';
import { context, properties } from '../vocabulary';

const processCustomer = properties({
  email: context('user.email', ''),
  phoneNumber: context('user.phoneNumber', ''),
});

/** The answers carry the names under which the page asks for them. */
export const processDeleteProfileClicked: PropertyBuilder<object> = (answers, dataLayer) => ({
  ...answers,
  ...processCustomer(answers, dataLayer),
});
export const processDeleteReasonView = processDeleteProfileClicked;
export const processDeleteConfirmationView = processDeleteProfileClicked;
export const processDeleteConfirmDeletion = processDeleteProfileClicked;
