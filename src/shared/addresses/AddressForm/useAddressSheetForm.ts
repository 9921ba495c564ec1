import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { ADDRESS_FORM_CONSTANTS } from '@/lumo/src/utils/addressConstants';
import type { PincodeDetails } from '@/stores/addresses';

import { NO_STATE, recordOf, valuesOf } from './formValues';
import type { IAddAddress, IFormValues } from './types';

/** What the sheet holds. It lives outside the modal, whose content comes and goes. */
export function useAddressSheetForm(props: IAddAddress) {
  const { isVisible = false, address, pinCodeDetails, emailRegistered, email = '', actions = {} } = props;
  const id = address?.id;
  const { control, getValues, handleSubmit, reset, setValue, unregister } = useForm<IFormValues>({
    mode: 'onChange',
    defaultValues: valuesOf(address),
  });
  const selectedState = useWatch({ control, name: 'state' });
  const setSelectedState = (name: string) => setValue('state', name);
  const [isStateMissing, setIsStateMissing] = useState(false);
  /** What the customer has typed since the sheet came up, once it is complete. */
  const lookupPincode = useRef('');

  function startAnew(): void {
    reset(valuesOf(address));
    setIsStateMissing(false);
  }

  useEffect(() => reset(valuesOf(address)), [address, reset]);

  // Not `shouldUnregister`: the field also goes with the modal's content, and would lose its text each time.
  useEffect(() => {
    if (emailRegistered) unregister('email', { keepValue: true, keepDefaultValue: true });
  }, [emailRegistered, unregister]);

  const reportSeen = useEffectEvent((isNew: boolean) => actions.onAddressFormSeen?.(isNew));
  useEffect(() => {
    if (isVisible) reportSeen(!id);
  }, [isVisible, id]);

  function forgetPlace(): void {
    setValue('city', '');
    setSelectedState(NO_STATE);
  }

  const forgetPlaceOfNew = useEffectEvent(() => {
    if (!id) forgetPlace();
  });
  useEffect(() => {
    if (!isVisible) return undefined;
    return () => {
      lookupPincode.current = '';
      forgetPlaceOfNew();
    };
  }, [isVisible]);

  function onPincodeChange(pincode: string): void {
    const isComplete = pincode.length === ADDRESS_FORM_CONSTANTS.PINCODE_LIMIT;
    // A digit that is deleted right after a lookup may have been a slip.
    const mayKeepPlace = id && lookupPincode.current && !isComplete;
    if (!mayKeepPlace) forgetPlace();
    lookupPincode.current = isComplete ? pincode : '';
    if (isComplete) actions.getPinCodeDetails?.(pincode);
  }

  const takeAnswer = useEffectEvent(({ pincode, regionData }: PincodeDetails = {}) => {
    const asked = lookupPincode.current;
    // The holder's other sheet gets the same answers, and an edited address keeps the town that it came with.
    const isOurs = asked && asked === getValues('pincode') && (pincode || asked) === asked;
    if (!isOurs || !regionData?.city) return;
    setValue('city', regionData.city, { shouldValidate: true, shouldDirty: true });
    setSelectedState(regionData.state || NO_STATE);
  });
  useEffect(() => takeAnswer(pinCodeDetails), [pinCodeDetails]);

  function handleSubmitButton(values: IFormValues): void {
    setIsStateMissing(selectedState === NO_STATE);
    if (selectedState === NO_STATE) return;
    const updatedEmail = emailRegistered ? email : values.email.trim();
    const record = recordOf({ ...values, email: updatedEmail }, address);
    if (!emailRegistered) {
      actions.onAuthDetailsUpdate?.({ ...values, updatedEmail, action: 'signup' });
      actions.saveUserDetailsWithEmail?.({ ...values, updatedEmail });
    }
    if (id) {
      actions.onEditAddress?.(record, id);
      actions.onAddressSelect?.(record);
      return;
    }
    startAnew();
    actions.onAddAddress?.(record);
    actions.onAddressSelect?.(record);
    actions.onChangeRef?.(true);
  }

  function close(): void {
    startAnew();
    actions.onClose?.();
  }

  return {
    control,
    selectedState,
    isStateMissing,
    setSelectedState,
    onPincodeChange,
    save: () => void handleSubmit(handleSubmitButton)(),
    close,
  };
}

export type AddressSheetForm = ReturnType<typeof useAddressSheetForm>;
