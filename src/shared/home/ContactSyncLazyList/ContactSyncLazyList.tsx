import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { HeaderBanner, type IHeaderBannerData } from '@/shared/home/HeaderBanner';

import { ContactLazyListShell } from './ContactLazyListShell';
import { ContactSyncList, type IContactListConfig } from './ContactSyncList';
import { type IContactSource, useContactSyncList } from './useContactSyncList';

interface IContactSyncLazyListProps {
  data?:
    | (IContactSource & {
        headerBannerConfig?: IHeaderBannerData | null;
        contactListConfig?: IContactListConfig | null;
      })
    | null;
}

/** Whom the customer knows among our customers. */
export function ContactSyncLazyList({ data }: IContactSyncLazyListProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { contacts, totalNumberOfContacts, isKnown } = useContactSyncList(data);
  if (totalNumberOfContacts === 0) return null;
  if (contacts.length === 0) return isKnown ? null : <ContactLazyListShell />;
  return (
    <View style={styles.frame}>
      <HeaderBanner widgetData={{ ...data?.headerBannerConfig, numberOfContacts: totalNumberOfContacts }} />
      <ContactSyncList widgetData={{ ...data?.contactListConfig, contacts }} />
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    frame: {
      flexShrink: 1,
      alignSelf: 'stretch',
      marginVertical: SIZE[2],
      borderWidth: SIZE[0.12],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
  });
