import { noop } from 'es-toolkit';
import { Image } from 'expo-image';
import { memo } from 'react';
import { View } from 'react-native';

import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';

import type { CtaAction } from '../../ctaAction';
import { generateStyles } from './BottomIslandV2.styles';

export interface IBottomIslandV2Widget {
  /** Addresses of pictures, here and below. */
  image?: string;
  title?: string;
  subtitle?: string;
  titleColor?: string;
  subtitleColor?: string;
  bgColor?: string;
  button?: { text?: string; ctaAction?: CtaAction | null; bgColor?: string; textColor?: string } | null;
  closeIcon?: { show?: boolean; icon?: string } | null;
}

export interface IBottomIslandV2Props {
  widget?: IBottomIslandV2Widget | null;
  onCtaClick: (action: string, actionData: CtaAction['actionData'], analytics: CtaAction['analyticsData']) => void;
  onCloseClick?: () => void;
}

/** A slim offer with something to press. It draws again only for other properties: it lies over everything else. */
export const BottomIslandV2 = memo(function BottomIslandV2({
  widget,
  onCtaClick,
  onCloseClick = noop,
}: IBottomIslandV2Props) {
  const { image, title, subtitle, titleColor, subtitleColor, bgColor, closeIcon } = recordOf(widget) ?? {};
  const button = recordOf(widget?.button);
  const styles = useThemedStyleSheet(generateStyles, {
    titleColor: textOf(titleColor),
    subTitleColor: textOf(subtitleColor),
    buttonColor: textOf(button?.bgColor),
    buttonTextColor: textOf(button?.textColor),
    backgroundColor: textOf(bgColor),
  });
  const { SIZE } = useTheme().DLS;
  const label = textOf(button?.text);
  const closePicture = textOf(closeIcon?.icon);

  function onPress() {
    const { action, actionData, analyticsData } = recordOf(button?.ctaAction) ?? {};
    const eventData = { ...analyticsData?.eventData, CTA: label, Title: textOf(title) };
    onCtaClick(textOf(action), actionData, { ...analyticsData, eventData });
  }

  return (
    <View style={styles.island}>
      {!!textOf(image) && <OptimizedImage source={{ uri: textOf(image) }} viewWidth="SMALL" style={styles.picture} />}
      <View style={styles.words}>
        {!!textOf(title) && (
          <Typography
            variant="body-base-bold"
            numberOfLines={1}
            ellipsizeMode="tail"
            style={styles.title}
            testID="bottom-island-detailed-title"
          >
            {textOf(title)}
          </Typography>
        )}
        {!!textOf(subtitle) && (
          <Typography
            variant="tag-regular"
            numberOfLines={1}
            ellipsizeMode="tail"
            style={styles.subtitle}
            testID="bottom-island-detailed-subtitle"
          >
            {textOf(subtitle)}
          </Typography>
        )}
      </View>
      {!!label && (
        <CustomPressable
          hitSlop={SIZE[0.75]}
          style={styles.button}
          onPress={onPress}
          testID="bottom-island-detailed-submit"
        >
          <Typography
            variant="cta-label-sm"
            numberOfLines={2}
            ellipsizeMode="tail"
            style={styles.label}
            testID="bottom-island-detailed-submit-text"
          >
            {label}
          </Typography>
        </CustomPressable>
      )}
      {closeIcon?.show !== false && (
        <CustomPressable
          accessibilityLabel="Close"
          hitSlop={SIZE[1]}
          style={styles.close}
          onPress={() => onCloseClick()}
          testID="bottom-island-detailed-close"
        >
          {closePicture ? (
            <Image source={{ uri: closePicture }} style={styles.closePicture} />
          ) : (
            <CloseIcon size={SIZE[3]} />
          )}
        </CustomPressable>
      )}
    </View>
  );
});
