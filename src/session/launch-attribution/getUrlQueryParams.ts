/**
 * The parameters of a link as they stand in it, undecoded. Links are made by many hands, so it takes any text: what
 * follows a second "?" or a second "=" is dropped.
 */
export function getUrlQueryParams(url: string | null | undefined): Record<string, string | undefined> {
  const query = url?.split('?')[1];
  if (!query) return {};
  return Object.fromEntries(
    query.split('&').map((pair) => {
      const [name = '', value] = pair.split('=');
      return [name, value];
    }),
  );
}
