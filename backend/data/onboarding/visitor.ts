import type { Brand } from '../brands.ts';

/** Whom a step is made for. */
export interface Visitor {
  brand: Brand;
  /** Where the back end is reached. */
  origin: string;
}

/** The data of an "ENDPOINT" action. */
export const post = (endpointUrl: string, endpointBody: object = {}) => ({
  endpointUrl,
  endpointType: 'POST',
  endpointBody,
});
