/*
 * Lays the matched contacts out as cards in a column that scrolls by itself within the page, its
 * height capped by the configured number of visible cards.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { amountOf } from '@/lumo/src/utils/serverData';
import type { IMatchedContact } from '@/stores/synced-contacts';

import { ContactCard, type IContactIcons } from './ContactCard';

export interface IContactListConfig extends IContactIcons {
  /** How many fit in before the list scrolls. */
  maxVisibleContacts?: number;
}

interface IContactSyncListProps {
  widgetData: IContactListConfig & { contacts: readonly IMatchedContact[] };
}

export function ContactSyncList({ widgetData }: IContactSyncListProps) {
  const { contacts, maxVisibleContacts, whatsAppIcon, callIcon } = widgetData;
  const styles = useThemedStyleSheet(generateStyles, { visible: amountOf(maxVisibleContacts, 5) });
  return (
    <ScrollView nestedScrollEnabled style={styles.list}>
      {contacts.map((contact, index) => (
        <ContactCard key={index} {...contact} index={index} whatsAppIcon={whatsAppIcon} callIcon={callIcon} />
      ))}
    </ScrollView>
  );
}

/**
 * The cap allows 100 points for each visible card and 10 more: with visible at 5, the list grows
 * to 510 points and scrolls from there. Since it is a maxHeight, a shorter list keeps its own
 * height instead of leaving a gap below.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, { visible }: { visible: number }) =>
  StyleSheet.create({
    list: {
      maxHeight: visible * 100 + 10,
      backgroundColor: COLOR.SECONDARY[500],
      borderWidth: SIZE[0.12],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
  });
