import { omit } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { genericFormDefinition } from '@/packages/second-opinion/shell/data/formShapes';
import type { patientList } from '@/packages/second-opinion/shell/data/patients';

import { ok, refuse } from '../../../answers.ts';
import { newCustomers } from '../../../customers.ts';
import { record, textOf } from '../../../requests.ts';
import type { Feature } from '../../../site.ts';
import { newPatients } from './patientRecords.ts';

const GENDERS = [
  { value: 'female', label: 'Female' },
  { value: 'male', label: 'Male' },
  { value: 'other', label: 'Other' },
];
const AGE = '^(1[01]\\d|\\d{1,2})$';
const WEIGHT = '^[1-9]\\d{0,2}(\\.\\d)?$';

/** Without `onSuccess` it goes back to the list of patients. */
const consultForm = (origin: string) =>
  ({
    fields: [
      {
        name: 'name',
        type: 'text',
        label: 'Name',
        placeholder: "The patient's full name",
        rules: { required: 'Please enter a name' },
      },
      {
        name: 'gender',
        type: 'select',
        label: 'Gender',
        placeholder: 'Choose a gender',
        options: GENDERS,
        rules: { required: 'Please choose a gender' },
      },
      {
        name: 'age',
        type: 'number',
        label: 'Age',
        placeholder: 'In years',
        rules: { required: 'Please enter the age', pattern: AGE },
      },
      {
        name: 'weight',
        type: 'number',
        label: 'Weight',
        placeholder: 'In kilograms',
        rules: { required: 'Please enter the weight', pattern: WEIGHT },
      },
    ],
    submitConfig: { absoluteUrl: `${origin}/so/patients` },
  }) satisfies Sent<typeof genericFormDefinition>;

function readDetails(body: Record<string, unknown>) {
  const measure = (value: unknown, pattern: string) =>
    new RegExp(pattern).test(String(value).trim()) ? Number(value) : undefined;
  const name = textOf(body.name);
  const gender = GENDERS.find(({ value }) => value === body.gender)?.value;
  const [age, weight] = [measure(body.age, AGE), measure(body.weight, WEIGHT)];
  return name && gender && age !== undefined && weight ? { name, gender, age, weight } : undefined;
}

/** Whom a customer consults for, and the form that adds or edits one of them. */
export const patients: Feature = ({ pages, shared }) => {
  const { only } = shared(newCustomers);
  const records = shared(newPatients);
  /** By customer. The app selects the first patient, so the one who was saved last leads the list. */
  const savedLast = new Map<string, number>();

  pages.get('/so/forms/consult', (c) => ok(c, consultForm(new URL(c.req.url).origin)));

  pages.get('/so/patients', only, (c) => {
    const leads = ({ id }: { id: number }) => Number(id === savedLast.get(c.var.customer.id));
    const own = records.of(c.var.customer).toSorted((a, b) => leads(b) - leads(a));
    return ok(c, own.map((patient) => omit(patient, ['ownerId'])) satisfies Sent<typeof patientList>);
  });

  pages.post('/so/patients', only, record, (c) => {
    const body = c.req.valid('json');
    const { customer } = c.var;
    const details = readDetails(body);
    if (!details) return refuse(c, 400, "Please check the patient's details.");
    const patient = body.id === undefined ? records.add(customer, details) : records.find(customer, body.id);
    if (!patient) return refuse(c, 404, 'There is no such patient.');
    Object.assign(patient, details);
    savedLast.set(customer.id, patient.id);
    return ok(c, { id: patient.id });
  });
};
