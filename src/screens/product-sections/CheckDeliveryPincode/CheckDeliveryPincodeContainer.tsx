/*
 * Wraps CheckDeliveryPincode with createContainer, declaring its identifier, data shape, context
 * and actions, and spreads the data over the component's props while dynamicState and actions stay
 * separate.
 */
import { createContainer } from '@/shared/product/createContainer';

import { CheckDeliveryPincode } from './CheckDeliveryPincode';
import { pincodeCheck } from './shape';

export const CheckDeliveryPincodeContainer = createContainer(
  {
    identifier: 'CHECK_DELIVERY_PIN_CODE',
    data: pincodeCheck,
    context: ['pincodeStatus', 'category', 'index', 'sectionName'],
    actions: ['onPincodeSubmit', 'onComponentInView'],
  },
  ({ data, dynamicState, actions }) => <CheckDeliveryPincode {...data} dynamicState={dynamicState} actions={actions} />,
);
