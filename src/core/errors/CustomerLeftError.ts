/** How a call ends whose customer has left. Nothing went wrong: it is neither logged nor shown to the next one. */
export class CustomerLeftError extends Error {
  override name = 'CustomerLeftError';

  constructor() {
    super('The customer who asked has left.');
  }
}
