/** How a failed launch is told from others: its error's message is one of these, a status, or the client's own code. */
export const NETWORK_ERRORS = {
  401: 'The login has lapsed',
  ERR_CANCELED: 'No answer in time',
  ETIMEDOUT: 'The connection timed out',
  OFFLINE: 'The device is offline',
} as const;
