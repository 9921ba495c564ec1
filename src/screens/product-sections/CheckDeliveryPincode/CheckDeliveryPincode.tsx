/*
 * Shows a title, a pincode field and the delivery answer below them. The pincode goes up through
 * onPincodeSubmit, and the answer comes back down as dynamicState.pincodeStatus; nothing is
 * fetched or stored here.
 */
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import type { IProductPageContext } from '@/shared/product/productPage';
import { behindShape } from '@/widgets/runtime';

import { InputContainer } from './InputContainer';
import { PincodeData } from './PincodeData';
import { pincodeCheck } from './shape';

/**
 * Can stand above the component because function declarations are hoisted.
 */
export const CheckDeliveryPincodeContainer = behindShape(pincodeCheck, CheckDeliveryPincode);

/**
 * placeholder and ctaButtonText get no default here: left undefined, they reach InputContainer,
 * which has its own. Until pincodeStatus holds data, PincodeData gets undefined and shows no line.
 */
export interface ICheckDeliveryPincodeProps {
  title?: string;
  placeholder?: string;
  ctaButtonText?: string;
  dynamicState?: Pick<IProductPageContext, 'pincodeStatus'>;
  actions?: { onPincodeSubmit?: (pincode: string) => void };
}

/** Where a customer learns whether and when a product would reach them. */
export function CheckDeliveryPincode({
  title = 'Check Delivery Date',
  placeholder,
  ctaButtonText,
  dynamicState,
  actions,
}: ICheckDeliveryPincodeProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <View style={{ width: '100%', padding: SIZE[2], backgroundColor: COLOR.BACKGROUND[500] }}>
      <Typography accessibilityRole="header" variant="heading-sm-bold">
        {title}
      </Typography>
      <InputContainer
        ctaButtonText={ctaButtonText}
        placeholder={placeholder}
        actions={{ onClick: actions?.onPincodeSubmit }}
      />
      <PincodeData deliveryData={dynamicState?.pincodeStatus?.data} />
    </View>
  );
}

// Names what the section is to be given. Of these the component itself reads onPincodeSubmit and
// pincodeStatus.
CheckDeliveryPincode.actions = ['onPincodeSubmit', 'onComponentInView'];
CheckDeliveryPincode.context = ['category', 'pincodeStatus', 'index', 'sectionName'];
CheckDeliveryPincode.nameInLog = 'CHECK_DELIVERY_PIN_CODE';
