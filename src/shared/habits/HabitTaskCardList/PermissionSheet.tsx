/*
 * Draws a bottom sheet from content given as data: heading, line, image, two texts and a button,
 * each left out when its field is missing. It keeps no state of its own. The owner decides through
 * `visible` whether it shows, and learns through two callbacks that the user wants to close it or
 * go to the settings.
 */
import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import Button from '@/lumo/src/components/common/Button';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { permissionSheet } from './shape';

interface IPermissionSheetProps extends Shaped<typeof permissionSheet> {
  visible: boolean;
  /**
   * Run by the back button, a press on the backdrop and the icon in the heading. The owner has to
   * set `visible` to false in answer, or the sheet stays open.
   */
  onClose: () => void;
  /**
   * Run by the button, which doesn't call `onClose` as well, so the sheet stays up until the owner
   * or the user closes it.
   */
  onOpenSettings: () => void;
}

/** Says that reminders need notifications, and leads to the phone's settings. */
export function PermissionSheet({ visible, onClose, onOpenSettings, ...sheet }: IPermissionSheetProps) {
  // A title or a closing icon is enough to bring up the heading; a `titleIcon` alone isn't. `text`
  // is rendered as HTML while `subText` is shown as it is, so markup in the latter would appear
  // literally. Styles from `config` stand after the built-in ones in each array and therefore win.
  // Their keys must be spelled as in the shape, for example `headingTitleIcontyles`.
  const { heading, showHorizontalLine, image, text, subText, buttonText, config } = sheet;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <BaseBottomSheet visible={visible} onBackButtonPress={onClose} onBackdropPress={onClose}>
      <View style={styles.content}>
        {(heading?.title ?? heading?.icon) && (
          <View style={[styles.heading, config?.headingContainer]}>
            <OptimizedImage
              source={{ uri: heading?.titleIcon }}
              viewWidth="SMALL"
              style={[styles.icon, config?.headingTitleIcontyles]}
            />
            <Typography
              accessibilityRole="header"
              variant="subheading-bold"
              style={[styles.title, config?.headingTitleStyle]}
            >
              {heading?.title}
            </Typography>
            {heading?.icon && (
              <CustomPressable accessibilityLabel="Close" hitSlop={12} onPress={onClose}>
                <OptimizedImage
                  source={{ uri: heading.icon }}
                  viewWidth="SMALL"
                  style={[styles.icon, config?.headingIcontyles]}
                />
              </CustomPressable>
            )}
          </View>
        )}
        {showHorizontalLine && (
          <View style={config?.lineContainer}>
            <View style={[styles.line, config?.horizontalLineStyles]} />
          </View>
        )}
        {image && (
          <View style={[styles.imageBox, config?.bottomImageContainer]}>
            <OptimizedImage
              source={{ uri: image }}
              resizeMode="contain"
              style={[styles.image, config?.bottomImageStyle]}
            />
          </View>
        )}
        {text && (
          <Typography variant="body-base-regular" style={[styles.text, config?.bottomTextStyle]}>
            <RenderHtml>{text}</RenderHtml>
          </Typography>
        )}
        {subText && (
          <Typography variant="body-base-regular" style={[styles.text, config?.bottomSubText]}>
            {subText}
          </Typography>
        )}
        {buttonText && (
          <Button fullWidth style={config?.bottonContainer} onPress={onOpenSettings}>
            <Typography variant="cta-label-sm" style={[styles.buttonText, config?.bottonTextStyle]}>
              {buttonText}
            </Typography>
          </Button>
        )}
      </View>
    </BaseBottomSheet>
  );
}

/**
 * `title` takes the free width and so pushes the closing icon to the far edge. The image's height
 * follows from its ratio: at a width of 200 it is 100 high.
 */
const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    content: { gap: SIZE[2], padding: SIZE[2] },
    heading: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    title: { flex: 1 },
    icon: { width: SIZE[3], height: SIZE[3] },
    line: { height: STROKE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
    imageBox: { alignItems: 'center' },
    image: { width: SIZE[34], aspectRatio: 2 },
    text: { textAlign: 'center' },
    buttonText: { color: COLOR.NEUTRALS.WHITE },
  });
