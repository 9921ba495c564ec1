import { createPhone, type Phone } from '@testing/phone';
import get from 'es-toolkit/compat/get';

import { createBackend } from '../../app.ts';
import { type Brand, BRANDS } from '../../data/brands.ts';
import { MEERA, TARA } from '../../data/people.ts';

const PLAN = 'pageData.widgetData.TREATMENT_RECOMMENDATIONS';
const reportOf = ({ ask }: Phone, formId: string) => ask('POST', 'consult/form/fetch-report', { formId });

interface Step {
  finalFormId: string;
  questionNumber: number;
  question: string;
  submitForm?: boolean;
}

/** Takes the second option wherever there is a choice. */
async function finishForm({ ask }: Phone, category: string): Promise<string> {
  const send = async (body: object) =>
    (await ask('POST', 'consult/form/fetch-questions', { source: 'form', ...body })).data?.data as Step;
  let step = await send({ questionNumber: 0, rawDetails: { category } });
  while (!step.submitForm) {
    const { finalFormId: formId, questionNumber, question } = step;
    step = await send({ formId, questionNumber, question, answer: ['Asha'], selectedAnswers: { [question]: [2] } });
  }
  return step.finalFormId;
}

test('a report tells what its form was answered, to its owner alone', async () => {
  const phone = createPhone();
  await phone.logIn(MEERA.phoneNumber);
  const formId = await finishForm(phone, 'hair');
  expect((await reportOf(phone, formId)).data?.data).toMatchObject({
    patientName: 'Asha',
    rxCategory: 'is_hc',
    diagnosisCard: { diagnosisData: { concerns: ['Thinning'], severity: ['Moderate'] } },
  });
  expect(await reportOf(phone, 'unknown')).toMatchObject({ isError: true });
  await phone.logIn(TARA.phoneNumber);
  expect(await reportOf(phone, formId)).toMatchObject({ isError: true });
});

const CATEGORIES = Object.entries(BRANDS).flatMap(([brand, { categories }]) =>
  Object.keys(categories).map((category) => [brand as Brand, category] as const),
);

test.each(CATEGORIES)('the cart charges what the plan of %s for %s promises', async (brand, category) => {
  const phone = createPhone(createBackend({ brand }));
  const plan: unknown = get((await reportOf(phone, await finishForm(phone, category))).data?.data, PLAN);
  const products: unknown = get(plan, 'stickyFooterData.primaryAction.primaryCta.data.appNavigationData.products');
  const cart = await phone.ask('POST', 'cart/multi-product-atc', { products });
  expect(cart.data?.pricing).toContainEqual({ label: 'To Pay', value: get(plan, 'pricingAfterDiscount.amount') });
});

test('a diagnosis that was confirmed comes back as selected', async () => {
  const { ask, logIn } = createPhone();
  await logIn(MEERA.phoneNumber);
  await ask('POST', 'utility/diagnosis', { stage: 'Advanced stage' });
  const nodes = (await ask('GET', 'page/home')).data as unknown as { type: string }[];
  const block = nodes.find(({ type }) => type === 'CONFIRM_DIAGNOSIS');
  expect(get(block, 'data.props.data.body.cards')).toMatchObject(
    [false, true, false, false].map((selected) => ({ selected })),
  );
});
