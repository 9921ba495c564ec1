import { getUniqueId } from '../../device';
import { createCallList } from '../../stand-in';

type Fields = Readonly<Record<string, unknown>>;

const { operation, takeCalls } = createCallList();

/** Stand-in for the engagement service (CleverTap). */
export const cleverTap = {
  recordEvent: operation<[name: string, properties: Fields]>('recordEvent'),
  /** Turns to the profile of this `Identity`, or begins it. */
  onUserLogin: operation<[profile: Fields]>('onUserLogin'),
  /** Adds to the profile that it has turned to. */
  profileSet: operation<[profile: Fields]>('profileSet'),
  /** By which the service knows this installation. */
  getCleverTapID(callback: (error: unknown, id?: string) => void): void {
    getUniqueId().then((id) => callback(null, id), callback);
  },
  /** Each customer has another one. */
  whenIdChanges: operation<[listener: (id: string) => void]>('whenIdChanges'),
  /** Lets the service send this phone messages. Doing so again changes nothing. */
  registerForPush: operation('registerForPush'),
  takeCalls,
};
