/*
 * Lays out one nudge record inside a draggable sheet: sender, heading, text with links, further
 * lines and an optional button. The button and the links both end in `leaveFor`, which dismisses
 * the sheet first and starts the actions after a short delay. Dragging the sheet away, the
 * backdrop and the back button call `onDismiss` directly and run no action.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ActionsProvider, type IAppAction } from '@/core/actions';
import Button from '@/lumo/src/components/common/Button';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { watchCustomer } from '@/session/customer';
import type { BottomSheetNudgeData } from '@/stores/overlays/nudgeShape';

import { DraggableSheet } from './DraggableSheet';

interface Props {
  data: BottomSheetNudgeData;
  onCtaClick: (actions: readonly IAppAction[]) => unknown;
  onDismiss: () => void;
}

/** Milliseconds for the sheet to go before its actions start. */
const TIME_TO_LEAVE = 150;

export function BottomSheetNudge({ data, onCtaClick, onDismiss }: Props) {
  const { backgroundImage, title, logo, header, iconToShow, subtitle, bodyTexts, cta } = data;
  const styles = useThemedStyleSheet(generateStyles);
  // Holds the answered record instead of a flag, so another record shown by the same mounted sheet
  // can be answered again. A ref changes at once, which stops a second press before the next
  // render.
  const answered = useRef<BottomSheetNudgeData>(undefined);

  // Without actions it just dismisses. The timer is deliberately not cleared on unmount:
  // dismissing normally takes this component away before the 150 ms are over, and clearing it
  // would lose the actions. `watchCustomer` is called at the press and its result asked again when
  // the time is up; if that says no, the actions are dropped.
  function leaveFor(actions?: readonly IAppAction[]): void {
    if (answered.current === data) return;
    answered.current = data;
    onDismiss();
    const isStillTheirs = watchCustomer();
    if (actions) setTimeout(() => isStillTheirs() && onCtaClick(actions), TIME_TO_LEAVE);
  }

  // The background picture fills the inner view with the sender and the heading, not the lines of
  // `bodyTexts` below. The footer stands outside the scroll view, so a long text can't scroll the
  // button away. `!!title` keeps an empty string from being rendered by itself.
  return (
    <DraggableSheet data={data} onDismiss={onDismiss}>
      <ScrollView bounces={false}>
        <View>
          <OptimizedImage source={{ uri: backgroundImage }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          <View style={styles.sender}>
            {!!title && <Typography variant="body-base-regular">{title}</Typography>}
            <OptimizedImage source={{ uri: logo }} viewWidth="HALF" resizeMode="contain" style={styles.logo} />
          </View>
          <View style={styles.block}>
            <Typography role="heading" variant="heading-sm-bold" style={styles.text}>
              {header}
            </Typography>
            <OptimizedImage source={{ uri: iconToShow }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
            <Typography variant="body-base-regular" style={styles.text}>
              {/* The sheet of a link would wait unseen for this one to go. */}
              <ActionsProvider actions={{ handleAppAction: (action) => leaveFor([action]) }}>
                <RenderHtml linksOpenInSheet>{subtitle}</RenderHtml>
              </ActionsProvider>
            </Typography>
          </View>
        </View>
        <View style={styles.block}>
          {bodyTexts.map((line, place) => (
            <Typography key={place} variant="body-base-regular" style={styles.text}>
              {line}
            </Typography>
          ))}
        </View>
      </ScrollView>
      {cta && (
        <View style={styles.footer}>
          <Button fullWidth textVariant="cta-label-lg" onPress={() => leaveFor(cta.actions)}>
            {cta.label}
          </Button>
        </View>
      )}
    </DraggableSheet>
  );
}

/**
 * The logo and the icon have fixed sizes, since a remote picture brings none to the layout before
 * it loads.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    sender: {
      alignItems: 'center',
      marginHorizontal: SIZE[2],
      paddingVertical: SIZE[1],
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: COLOR.NEUTRALS.TEXT_FIELD_STROKE,
    },
    logo: { width: 128, height: 35 },
    block: { alignItems: 'center', gap: SIZE[1], paddingHorizontal: SIZE[2], paddingVertical: SIZE[1.5] },
    icon: { width: 84, height: 84 },
    text: { textAlign: 'center' },
    footer: { padding: SIZE[2], paddingTop: SIZE[1] },
  });
