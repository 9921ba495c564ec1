import { textOf } from '@/lumo/src/utils/serverData';

/** A route by its name, or a screen inside it with the parameters. */
export const routeTo = (name: string, nestedScreen: unknown, params: object) => ({
  name,
  params: textOf(nestedScreen) ? { screen: textOf(nestedScreen), params } : params,
});
