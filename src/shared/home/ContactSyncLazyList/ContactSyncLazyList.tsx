/*
 * Shows the customer's matched contacts beneath a banner that gives their total. The props arrive
 * in one of two shapes and are brought to one before the hook gets them. The hook's total and
 * contacts then decide between three outcomes: nothing at all, a placeholder while an answer may
 * still come, or the banner with the list.
 */
import get from 'es-toolkit/compat/get';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { HeaderBanner, type IHeaderBannerData } from '@/shared/home/HeaderBanner';

import { ContactLazyListShell } from './ContactLazyListShell';
import { ContactSyncList, type IContactListConfig } from './ContactSyncList';
import { type IContactSource, useContactSyncList } from './useContactSyncList';

interface IContactListData extends IContactSource {
  headerBannerConfig?: IHeaderBannerData | null;
  contactListConfig?: IContactListConfig | null;
}

type Props = { data?: IContactListData | null } | IContactListData;

/** A page that keeps its widgets' data apart may hand over the list's own fields, of which one is called `data`, too. */
const hasOwnFields = (props: Props): props is IContactListData => get(props, 'data.apiConfig') !== undefined;

/** Whom the customer knows among our customers. */
export function ContactSyncLazyList(props: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const list = hasOwnFields(props) ? props : props.data;
  const { contacts, totalNumberOfContacts, isKnown } = useContactSyncList(list);
  // Only a total of exactly 0 ends here. An undefined total, as while the store is still being
  // read, goes on to the next line, where isKnown tells an empty result from one still to come.
  if (totalNumberOfContacts === 0) return null;
  if (contacts.length === 0) return isKnown ? null : <ContactLazyListShell />;
  return (
    <View style={styles.frame}>
      <HeaderBanner widgetData={{ ...list?.headerBannerConfig, numberOfContacts: totalNumberOfContacts }} />
      <ContactSyncList widgetData={{ ...list?.contactListConfig, contacts }} />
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
