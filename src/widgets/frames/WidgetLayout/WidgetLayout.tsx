import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Sent } from '@/core/shape';
import Typography from '@/lumo/src/components/common/Typography';
import { type ITheme, mappedSizesInNumber, useTheme } from '@/lumo/src/theme';

import { widgetHeader, type widgetLayout, widgetMargin } from './shape';

export type IWidgetLayoutProps = Sent<typeof widgetLayout> & { children?: ReactNode };
export type IHeaderWidgetProps = Sent<typeof widgetHeader> & { children?: ReactNode };

/** A page writes the distance to what is above as a negative number, too. */
const distance = (size: number | undefined, fallback: number): number =>
  size === undefined ? fallback : mappedSizesInNumber(Math.abs(size));

/** The outer spacing of a widget. */
export function WidgetLayout({ margin, children }: IWidgetLayoutProps) {
  const { SIZE } = useTheme().DLS;
  const { top, bottom } = widgetMargin(margin) ?? {};
  return <View style={{ marginTop: distance(top, SIZE[2]), marginBottom: distance(bottom, 0) }}>{children}</View>;
}

export function HeaderWidget({ children, ...header }: IHeaderWidgetProps) {
  const styles = generateStyles(useTheme());
  const { title, subtitle, layout } = widgetHeader(header) ?? {};
  if (!title && !subtitle && !children) return null;
  const { margin } = layout ?? {};
  return (
    <View style={[styles.header, { marginTop: distance(margin?.top, 0), marginBottom: distance(margin?.bottom, 0) }]}>
      {title && (
        <View style={styles.title}>
          <Typography {...title.config} variant={title.variant}>
            {title.text}
          </Typography>
        </View>
      )}
      {subtitle && (
        <Typography {...subtitle.config} variant={subtitle.variant}>
          {subtitle.text}
        </Typography>
      )}
      {children}
    </View>
  );
}

WidgetLayout.Header = HeaderWidget;

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ header: { marginHorizontal: SIZE[2] }, title: { marginBottom: SIZE[1] } });
