/*
 * Builds the properties of the treatment plan, from viewing it to placing the order. The events
 * read flat fields of their own data and nothing from the data layer.
 */
import { getActualCategory } from '../../../consultationCategories';
import { flag, number, properties, text } from '../vocabulary';

/**
 * Product ids and names are read as single texts, not as lists, so a caller with several products
 * has to join them first.
 */
export const processFormPlanViewed = properties({
  Category: text('category', ''),
  'Phone Number': text('phoneNumber', ''),
  'Utm Source': text('utmSource', ''),
  'Overall Score': number('overAllScore', ''),
  'Products recommended ids': text('productIds', ''),
  'Products recommended name': text('productNames', ''),
  Condition: text('condition', ''),
  Diagnosis: text('diagnosis', ''),
});

export const processFormPlanProductRemoved = properties({
  'Product id': text('productId', ''),
  'Product name': text('productName', ''),
  Essential: flag('essential', false),
  Mandatory: flag('mandatory', false),
});

export const processFormPlanATC = properties({
  'Product id': text('productId', ''),
  'Product name': text('productName', ''),
});

export const processFormPlanAppointmentCardShown = properties({
  Type: text('type', ''),
  Reason: text('reason', ''),
  'IA Available': flag('iaAvailable', false),
  // Passed through `getActualCategory`, unlike the category of the viewed event, which is reported
  // as it came.
  Category: ({ category }: { readonly category?: string | null }) => getActualCategory(category),
});

export const processFormPlaceOrderClicked = properties({
  'Product id': text('productId', ''),
  'Product name': text('productName', ''),
  'Order Value': number('orderValue', ''),
});

/**
 * An empty map, so the event is sent without properties of its own.
 */
export const processFormPrescriptionViewed = properties({});

/**
 * Expects a product's `urlKey` and `title`, where the other plan events expect `productId` and
 * `productName`.
 */
export const processFormPlanProductInfoCardClicked = properties({
  'Product id': text('urlKey', ''),
  'Product name': text('title', ''),
  'Cart Type': text('source', ''),
});
export const processFormPlanToPDP = processFormPlanProductInfoCardClicked;
