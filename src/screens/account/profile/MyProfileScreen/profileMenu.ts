import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { address, anyRecord, list, orElse, record, type Shaped, text } from '@/core/shape';

const profileEntry = record({
  title: orElse(text, ''),
  subtitle: orElse(text, ''),
  image: address,
  identifier: text,
  action: orElse(text, ''),
  actionData: anyRecord,
});
export type IProfileEntry = Shaped<typeof profileEntry>;

export const profileMenu = record({ tabs: list(profileEntry) });

/** Nothing when the answer holds no menu. */
export async function fetchProfileMenu(): Promise<readonly IProfileEntry[] | undefined> {
  const { isError, data } = await fetchResource(API_URL.MY_PROFILE_CONFIG);
  return isError ? undefined : profileMenu(data)?.tabs;
}

interface ICustomerFacts {
  firstName: string;
  lastName: string;
  phoneNumber: string;
  /** Empty until the balance is known. */
  walletPoints: string;
}

// By a function, since "$&" in a replacing text would be taken for an order.
const fill = (template: string, names: readonly (keyof ICustomerFacts)[], facts: ICustomerFacts) =>
  names.reduce((filled, name) => filled.replace(`#{${name}}`, () => facts[name]), template);

export function fillEntry(entry: IProfileEntry, facts: ICustomerFacts): IProfileEntry {
  const awaitsBalance = entry.identifier === 'WALLET' && !facts.walletPoints;
  return {
    ...entry,
    title: fill(entry.title, ['firstName', 'lastName'], facts),
    subtitle: awaitsBalance ? '' : fill(entry.subtitle, ['phoneNumber', 'walletPoints'], facts),
  };
}
