/*
 * Serves a consultation's summary as a web page inside the app. The route looks up the record and
 * compares its owner with the visitor, then wraps either the table or a plain way back in the
 * shared layout. The buttons don't navigate by themselves: they hand their action to the app
 * through tellApp.
 */
import { html } from 'hono/html';

import { rupees } from '../../../rupees.ts';
import type { Feature } from '../../../site.ts';
import { visitorOf } from '../../account/web-site/customerPages.ts';
import { page } from '../../account/web-site/layout.ts';
import { talkToApp } from '../../account/web-site/messagesPage.ts';
import { type Consultation, consultationsOf, paymentSummaryCta } from './consultationRecords.ts';

/**
 * The value is JSON such as {"actions":"NAVIGATE_BACK","actionData":{}}. The html template escapes
 * its quotes, so they don't end the attribute.
 */
const button = (label: string, actions: string, actionData = {}) =>
  html`<button value="${JSON.stringify({ actions, actionData })}" onclick="tellApp(this.value)">${label}</button>`;

/** The app shows this page without a header of its own. */
const wayBack = html`${button('Back', 'NAVIGATE_BACK')} ${talkToApp}`;

function summaryOf(consultation: Consultation) {
  const { doctor, patient, createdAt, paid, prescription } = consultation;
  const rows = Object.entries({
    Doctor: doctor.name,
    Patient: patient.name,
    Date: createdAt.toLocaleDateString('en-IN', { dateStyle: 'long' }),
    Paid: rupees(paid),
    Prescription: prescription ? 'Ready' : 'Not sent yet',
  });
  const { action, actionData } = paymentSummaryCta(consultation, 'APP_NAV');
  return html`<table style="margin-bottom: 16px">
      ${rows.map(
        ([name, value]) =>
          html`<tr>
            <td>${name}</td>
            <td>${value}</td>
          </tr>`,
      )}
    </table>
    ${button('Prescription and payment', action, actionData)}${wayBack}`;
}

export const summaryPage: Feature = (site) => {
  site.pages.get('/consultation-summary/:id', (c) => {
    // Set before the branch, so neither a customer's details nor a 404 from before the login is
    // kept in a cache.
    c.header('cache-control', 'no-store');
    const consultation = consultationsOf(site).find(c.req.param('id'));
    // A guest has no id, so the comparison fails. A guest, another customer and an unknown id get
    // the same page and status.
    return consultation && consultation.owner.id === visitorOf(site, c)?.id
      ? c.html(page(site.brand, 'Your consultation', summaryOf(consultation)))
      : c.html(page(site.brand, 'No such consultation', wayBack), 404);
  });
};
