import { isEmptyObject } from 'es-toolkit';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { useAppActions, useIsUnderWay } from '@/actions';
import type { IAppAction } from '@/core/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography, { type ITypographyProps } from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { AnimationPlayer } from '@/platform/animation';

import { generatePartStyles } from './BaseWidgetComponent.styles';

interface ITextProps {
  text: unknown;
  variant: ITypographyProps['variant'];
  style?: StyleProp<TextStyle>;
}

/** Nothing in the place of a missing text. */
function OptionalText({ text, variant, style }: ITextProps) {
  const shown = textOf(text);
  return shown ? (
    <Typography variant={variant} style={style}>
      {shown}
    </Typography>
  ) : null;
}

export const Title = ({ title, customStyle }: { title?: string; customStyle?: StyleProp<TextStyle> }) => (
  <OptionalText text={title} variant="subheading-regular" style={customStyle} />
);

export const Subtitle = ({ subtitle, customStyle }: { subtitle?: string; customStyle?: StyleProp<TextStyle> }) => (
  <OptionalText text={subtitle} variant="subheading-regular" style={customStyle} />
);

export interface IFrameHeaderProps {
  header?: { title?: string; subtitle?: string } | null;
  customStyle?: StyleProp<TextStyle>;
}

export function Header({ header, customStyle }: IFrameHeaderProps) {
  const styles = useThemedStyleSheet(generatePartStyles);
  if (!header?.title && !header?.subtitle) return null;
  return (
    <View style={[styles.header, customStyle]}>
      <OptionalText text={header.title} variant="heading-sm-regular" style={customStyle} />
      <OptionalText text={header.subtitle} variant="tag-regular" />
    </View>
  );
}

export interface IFrameFooterProps {
  footer?: {
    title?: string;
    subtitle?: string;
    backgroundImage?: string;
    backgroundLottie?: string;
    /** Width by height of the picture. */
    aspectRatio?: number;
    /** What a press runs. */
    actions?: readonly IAppAction[];
  } | null;
  customStyle?: StyleProp<ViewStyle>;
}

function FooterMedia({ backgroundImage, backgroundLottie, aspectRatio }: NonNullable<IFrameFooterProps['footer']>) {
  const styles = useThemedStyleSheet(generatePartStyles);
  const { width } = useTheme().DIMENSION.window;
  const style = [styles.footerMedia, { height: width / (Number(aspectRatio) || 5) }];
  if (backgroundImage) {
    return <OptimizedImage source={{ uri: backgroundImage }} viewWidth="HALF" resizeMode="cover" style={style} />;
  }
  return backgroundLottie ? <AnimationPlayer source={{ uri: backgroundLottie }} autoPlay loop style={style} /> : null;
}

export function Footer({ footer, customStyle }: IFrameFooterProps) {
  const styles = useThemedStyleSheet(generatePartStyles);
  const { handleAppActions } = useAppActions();
  const isBusy = useIsUnderWay(footer?.actions);
  if (!footer || isEmptyObject(footer)) return null;
  const actions = recordsOf(footer.actions);
  const content = (
    <>
      <FooterMedia {...footer} />
      <OptionalText text={footer.title} variant="heading-sm-regular" />
      <OptionalText text={footer.subtitle} variant="tag-regular" />
    </>
  );
  const style = [styles.footer, customStyle];
  return actions.length > 0 ? (
    <CustomPressable
      accessibilityLabel={footer.title || footer.subtitle ? undefined : 'Banner'}
      aria-busy={isBusy}
      style={style}
      onPress={() => handleAppActions(actions)}
    >
      {content}
    </CustomPressable>
  ) : (
    <View style={style}>{content}</View>
  );
}
