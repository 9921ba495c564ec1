const silent = () => undefined;

/** What libraries write there costs time on a phone, and may hold a customer's data. */
export function silenceConsole(): void {
  if (process.env.EXPO_PUBLIC_KEEP_CONSOLE) return;
  // Whatever method a platform's console has.
  globalThis.console = new Proxy(Object.create(null), { get: () => silent });
}
