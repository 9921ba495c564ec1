/*
 * Loads the patients from so/patients and returns them as a pair of state and actions. A reply
 * that `patientList` turns into undefined is thrown by `required` and shows as `isError`; with a
 * `gcTime` of 0 the list is dropped once no screen uses it.
 */
import { useQuery } from '@tanstack/react-query';

import { PERSONAL } from '@/core/http/queryClient';
import { identifier, listOrNull, needed, openRecord, type Shaped, text } from '@/core/shape';

import { getSO, required } from './soClient';

/** An edit sends its other fields back as they came. */
const patient = openRecord({ id: needed(identifier), name: text, gender: text, age: text, weight: text });
export type IPatient = Shaped<typeof patient>;

export const patientList = listOrNull(patient);

export function useListPatients() {
  const { data, isLoading, isFetching, isError, refetch } = useQuery({
    queryKey: ['so', 'patients'],
    queryFn: async () => required(patientList((await getSO('so/patients')).data)),
    gcTime: 0,
    meta: PERSONAL,
  });
  return [{ data, isLoading, isFetching, isError }, { refetch }] as const;
}
