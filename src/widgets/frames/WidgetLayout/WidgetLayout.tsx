import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import Typography, { type ITypographyProps } from '@/lumo/src/components/common/Typography';
import { type ITheme, mappedSizesInNumber, useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

interface IMargin {
  top?: number;
  bottom?: number;
}

export interface IWidgetLayoutProps {
  margin?: IMargin | null;
  children?: ReactNode;
}

interface IHeaderText {
  text?: string;
  variant?: ITypographyProps['variant'];
  config?: Omit<ITypographyProps, 'variant' | 'children'>;
}

export interface IHeaderWidgetProps {
  title?: IHeaderText | null;
  subtitle?: IHeaderText | null;
  layout?: { margin?: IMargin | null } | null;
  children?: ReactNode;
}

/** Design sizes of a page; it writes the distance to what is above as a negative number, too. */
const distance = (size: unknown, fallback: number): number =>
  typeof size === 'number' ? mappedSizesInNumber(Math.abs(size)) : fallback;

/** The outer spacing of a widget. */
export function WidgetLayout({ margin, children }: IWidgetLayoutProps) {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ marginTop: distance(margin?.top, SIZE[2]), marginBottom: distance(margin?.bottom, 0) }}>
      {children}
    </View>
  );
}

export function HeaderWidget({ title, subtitle, layout, children }: IHeaderWidgetProps) {
  const styles = generateStyles(useTheme());
  const titleText = textOf(title?.text);
  const subtitleText = textOf(subtitle?.text);
  if (!titleText && !subtitleText && !children) return null;
  const { margin } = layout ?? {};
  return (
    <View style={[styles.header, { marginTop: distance(margin?.top, 0), marginBottom: distance(margin?.bottom, 0) }]}>
      {!!titleText && (
        <View style={styles.title}>
          <Typography {...title?.config} variant={title?.variant}>
            {titleText}
          </Typography>
        </View>
      )}
      {!!subtitleText && (
        <Typography {...subtitle?.config} variant={subtitle?.variant}>
          {subtitleText}
        </Typography>
      )}
      {children}
    </View>
  );
}

WidgetLayout.Header = HeaderWidget;

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ header: { marginHorizontal: SIZE[2] }, title: { marginBottom: SIZE[1] } });
