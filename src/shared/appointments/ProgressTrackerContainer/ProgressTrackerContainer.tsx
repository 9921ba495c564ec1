import { pick } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AskedAt } from '@/core/answers';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { ActionCards, type IActionCardsActions, type IActionCardsFlags } from '@/shared/appointments/ActionCards';
import type { AppointmentSheetActions } from '@/stores/appointments';
import ProgressTrackerCard, { type IProgressTrackerCardProps } from '@/widgets/common/ProgressTrackerCard';
import WidgetLayout from '@/widgets/frames/WidgetLayout';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { progressTrackerContainer } from './shape';
import { useProgressTracker } from './useProgressTracker';
import { useStoredOpenState } from './useStoredOpenState';

/** The customer's orders and appointments side by side, in a section that folds. */
export const ProgressTrackerContainer = behindShape(progressTrackerContainer, ProgressTrackerView);

type Actions = IActionCardsActions &
  NonNullable<IProgressTrackerCardProps['actions']> & { bsActions: Partial<AppointmentSheetActions> };
type Context = IActionCardsFlags & { orderId: string };
type Props = WidgetProps<typeof progressTrackerContainer, Actions, Context>;

/** Of several cards, the next one peeks in. */
const SHARE_OF_ONE_AMONG_SEVERAL = 0.85;

function ProgressTrackerView({ actions, dynamicState, ...props }: Props) {
  const { orderId, ...flags } = dynamicState;
  const source = pick(props, ['identifier', 'url', 'params', 'cacheTime', 'retry', 'showToast', 'showErrorToast']);
  const [{ loading, error, data, askedAt }] = useProgressTracker({ ...source, orderId });
  const { cards = [], staticData: look = {} } = data ?? {};
  const [isLeftOpen, setIsOpen] = useStoredOpenState(look.accordionOpenInitially ?? false);

  // Of the first appointment that can be moved.
  const [category] = cards.flatMap(({ kind, card }) =>
    kind === 'appointment' && card.cta?.edit ? [card.details?.rxCategories?.[0]] : [],
  );
  const tellCategory = useEffectEvent(() => actions.bsActions?.onRxCategoryChange?.(category));
  useEffect(() => tellCategory(), [category]);

  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  const window = useWindowDimensions();
  if (loading) return <View />;
  if (error || cards.length === 0) return null;

  const { showAccordian = true } = look;
  // Without a header, nobody could open it.
  const isOpen = isLeftOpen || !showAccordian;
  const width = window.width * (cards.length > 1 ? SHARE_OF_ONE_AMONG_SEVERAL : 1);
  const backgroundColor = look.accordianBackground ?? COLOR.BACKGROUND[200];

  return (
    <WidgetLayout>
      <View style={[styles.section, { backgroundColor }, look.accordianStyles]}>
        {showAccordian && (
          <CustomPressable aria-expanded={isOpen} style={styles.header} onPress={() => void setIsOpen(!isOpen)}>
            <Typography
              variant="subheading-bold"
              color={look.accordianTitleColor ?? COLOR.TEXT.PRIMARY_TEXT}
              style={styles.title}
            >
              <RenderHtml>{look.accordianTitle}</RenderHtml>
            </Typography>
            <OptimizedImage
              source={{ uri: isOpen ? look.accordianIconUp : look.accordianIconDown }}
              viewWidth="SMALL"
              resizeMode="contain"
              style={styles.chevron}
            />
          </CustomPressable>
        )}
        {isOpen && (
          <ScrollView horizontal showsHorizontalScrollIndicator={false}>
            <AskedAt value={askedAt}>
              {cards.map(({ kind, card }, index) => (
                <View key={index + 1} style={[styles.place, index === cards.length - 1 && styles.last, { width }]}>
                  {kind === 'order' ? (
                    <ProgressTrackerCard data={{ ...card, index }} actions={actions} />
                  ) : (
                    <ActionCards state={{ ...card, ...flags }} actions={actions} />
                  )}
                </View>
              ))}
            </AskedAt>
          </ScrollView>
        )}
      </View>
    </WidgetLayout>
  );
}

ProgressTrackerView.context = [
  'isEndPointCalled',
  'cancelCardData',
  'showCancelCard',
  'showEditModal',
  'pressedCardKey',
  'orderId',
];
ProgressTrackerView.actions = [
  'onProgressTrackerCardClick',
  'setIsDisplayed',
  'setModalData',
  'onCTAClick',
  'handleShowEditModal',
  'handleShowRescheduleModal',
  'handleShowCancelCard',
  'handleCancelAppointment',
  'onCloseCancelCard',
  'onCommsEditApptActionClicked',
  'handleSetScheduleToken',
  'bsActions',
];

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    section: { borderTopLeftRadius: BORDER_RADIUS[2], borderTopRightRadius: BORDER_RADIUS[2] },
    header: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], padding: SIZE[2] },
    title: { flex: 1 },
    chevron: { width: SIZE[2.5], height: SIZE[2.5] },
    place: { paddingLeft: SIZE[2], paddingBottom: SIZE[2] },
    last: { paddingRight: SIZE[2] },
  });
