/** What a customer can change. Changes to the same thing queue, so a thing with an id of its own has it in its name. */
export type Changeable =
  | 'account'
  | 'addresses'
  | 'appointments'
  | 'cards'
  | 'cart'
  | 'profile'
  | 'question'
  | `consultation ${string}`
  | `like ${string}`
  | `messages ${string}`
  | `order ${string}`
  | `page button ${string}`
  | `settlement ${string}`;
