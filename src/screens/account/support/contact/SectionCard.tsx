import { type ChildNode, isTag, isText } from 'domhandler';
import { parseDocument } from 'htmlparser2';
import { View } from 'react-native';

import { namedRoute } from '@/core/navigation/namedRoute';
import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import Button from '@/lumo/src/components/common/Button';
import { renderNode } from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { getSectionsCardStyles } from './getSectionsCardStyles';
import type { ICardAction, ISectionCard } from './shape';

/** The parameters of the screen that a card opens. */
function proccessActionProps(action: ICardAction): object {
  switch (action.type) {
    case SCREENS.RESCHEDULE_APPOINTMENT_INTERSTITIAL:
      return { ...action, tokenFromUrl: action.scheduleToken, keyForForeGroundUsage: Date.now() };
    case SCREENS.DOWNLOAD_PRESCRIPTION_SCREEN:
      return { ...action, isPastAppointments: true };
    default:
      return { ...action };
  }
}

/** In place. Takes the markup's indentation away, but for the blank that keeps two words apart. */
function trimStartData(nodes: ChildNode[]): ChildNode[] {
  for (const node of nodes.filter(isText)) {
    const startsLine = !node.prev || (isTag(node.prev) && node.prev.name === 'br');
    node.data = node.data.replace(/^\s+/, startsLine ? '' : ' ');
  }
  return nodes;
}

function HtmlPieces({ html }: { html: string }) {
  return trimStartData(parseDocument(html).children).map((node, place) => renderNode(node, place));
}

/** Something of the customer's that they may be here about. */
export function SectionCard({ title, subTitle, description, ctaText, ctaLink, action = {} }: ISectionCard) {
  const styles = useThemedStyleSheet(getSectionsCardStyles);
  const target = namedRoute(action.type, proccessActionProps(action));
  const handleCtaNavigation = target && (() => navigate(target.name, target.params));
  return (
    <View style={styles.card}>
      {!!title && (
        <Typography variant="body-base-bold" style={styles.text}>
          {title}
        </Typography>
      )}
      {!!subTitle && (
        <Typography variant="subheading-bold" style={styles.subTitle}>
          <HtmlPieces html={subTitle} />
        </Typography>
      )}
      {!!description && (
        <Typography variant="body-base-regular" style={styles.text}>
          <HtmlPieces html={description} />
        </Typography>
      )}
      {!!ctaText && !!ctaLink && handleCtaNavigation && (
        <View style={styles.buttonRow}>
          <Button size="sm" style={styles.button} onPress={handleCtaNavigation}>
            {ctaText}
          </Button>
        </View>
      )}
    </View>
  );
}
