/*
 * Shows the consultation menu as a sheet at the bottom of a dimmed screen. The route's parameters
 * go to useConsultationMenu, which fetches the options and carries out the presses; the component
 * itself only chooses between the loader, a retry button and the list. The backdrop, the handle
 * and the accessibility escape gesture all leave through the same onBack.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { filledText, identifier, record } from '@/core/shape';
import Button from '@/lumo/src/components/common/Button';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import EmptyLoading from '@/lumo/src/components/core/EmptyLoading';
import { ChevronRightIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import type { IScreenProps } from '@/navigation/routeTable';

import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import { useConsultationMenu } from './useConsultationMenu';

/**
 * The shape expected of the route's parameters. The screen reads them through this instead of
 * using route.params as it comes.
 */
export const routeParams = record({ consultationId: identifier, source: filledText });

function ConsultationMenu({ route }: IScreenProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Without usable parameters the hook gets an empty object and falls back on the consultation
  // held in the store.
  const { consultationMenu, isLoading, hasFailed, retry, handleOptionPress, onBack } = useConsultationMenu(
    routeParams(route.params) ?? {},
  );
  // The order of the children matters: the first pressable fills the whole screen and the sheet is
  // drawn over it, so only a press beside the sheet reaches the backdrop. The retry button stands
  // above the options and not in their place, so options that are already loaded stay visible
  // after a failed refetch. Options are keyed by their text, which therefore has to be unique
  // within a menu.
  return (
    <View style={styles.screen} onAccessibilityEscape={onBack}>
      <CustomPressable accessibilityLabel="Close" activeOpacity={1} style={StyleSheet.absoluteFill} onPress={onBack} />
      <View style={styles.sheet}>
        <CustomPressable accessibilityLabel="Close the menu" style={styles.handle} onPress={onBack}>
          <View style={styles.bar} />
        </CustomPressable>
        {isLoading ? (
          <EmptyLoading />
        ) : (
          <ScrollView contentContainerStyle={styles.options}>
            {hasFailed && (
              <Button fullWidth onPress={retry}>
                Try again
              </Button>
            )}
            {consultationMenu?.options.map((option) => (
              <CustomPressable key={option.text} style={styles.option} onPress={handleOptionPress(option)}>
                {option.icon && <OptimizedImage source={{ uri: option.icon }} style={styles.icon} />}
                <Typography variant="body-base-regular" style={styles.text}>
                  <RenderHtml>{option.text}</RenderHtml>
                </Typography>
                {option.showRightIcon && <ChevronRightIcon />}
              </CustomPressable>
            ))}
          </ScrollView>
        )}
      </View>
    </View>
  );
}

/**
 * The layout is transparent so that the half-black backdrop dims what lies beneath the menu
 * instead of covering a page of its own.
 */
export const ConsultationMenuScreen = (screen: IScreenProps) => (
  <AppLayoutLocal isTransparent>
    <ConsultationMenu {...screen} />
  </AppLayoutLocal>
);

/**
 * The sheet is as tall as its content up to 80% of the screen, so at least a fifth of the height
 * is left to press for closing; a longer menu scrolls inside it. The flex on the option's text
 * takes the width left over by the icon, which pushes the chevron to the far edge and lets long
 * text wrap.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.5) },
    sheet: {
      maxHeight: '80%',
      borderTopLeftRadius: BORDER_RADIUS[2],
      borderTopRightRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    handle: { height: SIZE[4], alignItems: 'center', justifyContent: 'center' },
    bar: {
      width: SIZE[4],
      height: SIZE[0.5],
      borderRadius: SIZE[0.25],
      backgroundColor: COLOR.PRIMARY[500],
      opacity: 0.2,
    },
    options: { gap: SIZE[1], paddingHorizontal: SIZE[2], paddingBottom: SIZE[3] },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      minHeight: SIZE[7],
      paddingHorizontal: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[100],
    },
    icon: { width: SIZE[4], height: SIZE[4] },
    text: { flex: 1, color: COLOR.TEXT.PRIMARY_TEXT },
  });
