import { Linking, StyleSheet, View } from 'react-native';

import { logError } from '@/core/errors/logError';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';
import { analytics, EVENT_MAP } from '@/utils/analytics';

export interface IContactIcons {
  whatsAppIcon?: { uri?: string } | null;
  callIcon?: { uri?: string } | null;
}

interface IContactCardProps extends IContactIcons {
  displayName?: string;
  phoneNumber?: string;
  customerSince?: string;
  /** Among the contacts shown. */
  index: number;
}

/** Neighbours in the list differ. */
const AVATARS = [
  { text: '#000080', circle: '#87CEEB' },
  { text: '#228B22', circle: '#32CD32' },
  { text: '#800000', circle: '#FF6347' },
  { text: '#4B0082', circle: '#E6E6FA' },
] as const;

/** Phone books hold numbers with and without the country's code. */
const inIndia = (phoneNumber: string) => `91${phoneNumber.slice(-10)}`;

async function open(link: string): Promise<void> {
  try {
    if (await Linking.canOpenURL(link)) await Linking.openURL(link);
  } catch {
    // The phone's own message quotes the link, and that has the contact's number.
    logError(new Error('A link to a contact did not open.'), { context: 'ContactCard' });
  }
}

const Line = ({ children }: { children: string }) =>
  children ? (
    <Typography variant="body-base-regular" numberOfLines={1} ellipsizeMode="tail">
      {children}
    </Typography>
  ) : null;

/** Somebody whom the customer knows, and two ways to ask how they like it. */
export function ContactCard({
  displayName = '',
  phoneNumber = '',
  customerSince = '',
  index,
  whatsAppIcon,
  callIcon,
}: IContactCardProps) {
  const colours = AVATARS[index % AVATARS.length]!;
  const styles = useThemedStyleSheet(generateStyles, colours);

  function contact(clicked: 'WhatsApp' | 'Call', link: string): void {
    analytics.trigger(EVENT_MAP.TRUST_CARD_CONTACT_CLICKED, { clicked, customerSince });
    void open(link);
  }

  return (
    <View style={styles.row}>
      <View style={styles.circle}>
        <Typography variant="subheading-regular" color={colours.text}>
          {Array.from(displayName)[0]?.toUpperCase()}
        </Typography>
      </View>
      <View style={styles.words}>
        <Line>{displayName}</Line>
        <Line>{customerSince}</Line>
      </View>
      <CustomPressable
        accessibilityLabel={`Chat with ${displayName}`}
        onPress={() => contact('WhatsApp', `https://wa.me/${inIndia(phoneNumber)}/`)}
      >
        <OptimizedImage source={{ uri: textOf(whatsAppIcon?.uri) }} viewWidth="HALF" style={styles.icon} />
      </CustomPressable>
      <CustomPressable
        accessibilityLabel={`Call ${displayName}`}
        onPress={() => contact('Call', `tel:+${inIndia(phoneNumber)}`)}
      >
        <OptimizedImage source={{ uri: textOf(callIcon?.uri) }} viewWidth="HALF" style={styles.icon} />
      </CustomPressable>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { circle }: { circle: string }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[2],
      margin: SIZE[1],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE[5],
      height: SIZE[5],
      borderRadius: SIZE[2.5],
      backgroundColor: circle,
    },
    words: { flex: 1 },
    icon: { width: SIZE[4], height: SIZE[4] },
  });
