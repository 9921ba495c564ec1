import { ok, refuse } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { QUESTIONS } from '../../data/assessment/questions.ts';
import { PRODUCTS } from '../../data/products.ts';
import { newDiagnoses } from '../../data/report/diagnosisBlock.ts';
import type { Answered } from '../../data/report/findings.ts';
import { reportOn, type ReportVisit } from '../../data/report/report.ts';
import { isOpenTo, newForms, NO_SUCH_FORM } from '../../forms.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

/** Reports that need no form. */
const SAMPLES = new Map<unknown, Partial<ReportVisit>>([
  ['sample-kit', {}],
  ['sample-button', { isByButton: true }],
  ['sample-plain', { hasPlan: false }],
]);

const sampleForm = (category: string): Answered => ({
  category,
  answers: { ...Object.fromEntries(QUESTIONS[category]!.map(({ key }) => [key, [1]])), severity: [2], tried: [1, 2] },
  words: {},
});

/** What a self-assessment has found, and what customers confirm about their health. */
export const report: Feature = ({ api, brand, shared }) => {
  const customers = shared(newCustomers);
  const forms = shared(newForms);

  api.post('/consult/form/fetch-report', record, (c) => {
    const { formId } = c.req.valid('json');
    const visit = { brand, shared, origin: new URL(c.req.url).origin };
    const sample = SAMPLES.get(formId);
    if (sample) {
      const { category } = PRODUCTS[brand][0]!;
      return ok(c, { data: reportOn(sampleForm(category), { ...visit, ...sample }) });
    }
    const form = forms.find(formId);
    if (!form || !isOpenTo(form, customers.whoAsks(c)?.id)) return refuse(c, 404, NO_SUCH_FORM);
    if (!form.isCompleted || !Object.hasOwn(QUESTIONS, form.category))
      return refuse(c, 409, 'This form has no report yet.');
    return ok(c, { data: reportOn(form, visit) });
  });

  api.post('/utility/diagnosis', record, (c) => {
    const customer = customers.whoAsks(c);
    if (customer) shared(newDiagnoses).set(customer.id, textOf(c.req.valid('json').stage));
    return ok(c);
  });
};
