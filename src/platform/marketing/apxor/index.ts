import { createCallList } from '../../stand-in';

type Fields = Readonly<Record<string, unknown>>;

const { operation, takeCalls } = createCallList();

/** Stand-in for the service that guides customers through the app (Apxor). */
export const apxor = {
  logAppEvent: operation<[name: string, properties: Fields]>('logAppEvent'),
  setUserIdentifier: operation<[id: string]>('setUserIdentifier'),
  setUserCustomInfo: operation<[info: Fields]>('setUserCustomInfo'),
  trackScreen: operation<[name: string]>('trackScreen'),
  takeCalls,
};
