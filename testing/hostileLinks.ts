/** Of screens that show pages and files, pay, act or lead on. In none stands a word that the rules for links look for. */
const FIELDS = `url fileUrl formURL amount products emptyBasket action actionData endpointUrl navData token showHeader
  loginNavigationRoute target postAuthScreen navigationRouteParams params __proto__`.match(/\w+/g)!;

export const hostileValues = (foreignPage: string): string[] => [foreignPage, '49999', 'x'.repeat(10_000), '__proto__'];

/** The end of a link that asks for a screen and fills in whatever that may read, `ownFields` too. */
export function hostileQuery(screen: string, value: string, ownFields: readonly string[] = []): string {
  const fields = [...FIELDS, ...ownFields].map((field) => `${field}=${value}`);
  return `isGeneric=true&targetRoute=${screen}&${fields.join('&')}`;
}
