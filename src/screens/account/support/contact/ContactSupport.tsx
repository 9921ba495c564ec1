import { ScrollView } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';

import { ContactUs, type IContactUsProps } from './ContactUs';

export interface IContactSupportProps extends Pick<IContactUsProps, 'contactData' | 'socialData'> {
  isVisible?: boolean;
  actions?: { onClose?: () => void; onContactSupportClick?: (id: string) => void };
}

/** Our contacts in a sheet. Its opener closes it. */
export function ContactSupport({ isVisible = false, contactData, socialData, actions = {} }: IContactSupportProps) {
  const { onClose, onContactSupportClick } = actions;
  return (
    <BaseBottomSheet visible={isVisible} onBackButtonPress={onClose} onBackdropPress={onClose}>
      <ScrollView>
        <ContactUs
          contactData={contactData}
          socialData={socialData}
          shouldShowAptCards={false}
          actions={{ onContactSupportClick }}
        />
      </ScrollView>
    </BaseBottomSheet>
  );
}
