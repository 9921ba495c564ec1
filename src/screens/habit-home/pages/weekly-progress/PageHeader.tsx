import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { ProgressBar } from '@/shared/habits/ProgressBar';
import { WeeklyProgressStateList, type weeklyProgressStateList } from '@/shared/habits/WeeklyProgressState';

type Days = NonNullable<Shaped<typeof weeklyProgressStateList>['data']>;

interface IPageHeaderProps {
  weeklyProgress?: Days;
  /** The heading of the day's tasks, what was earned, and the sign before that amount. */
  otherDetails?: { text1?: string; text2?: string; icon?: string };
  actions?: { onItemClick?: (day: Days[number]) => void };
}

/** How each day of a week went, over what the picked day has earned. */
export function PageHeader({ weeklyProgress, otherDetails, actions }: IPageHeaderProps) {
  const styles = useThemedStyleSheet(getStyles);
  return (
    <View style={styles.header}>
      <View style={styles.days}>
        <WeeklyProgressStateList data={weeklyProgress} actions={{ onItemClick: actions?.onItemClick }} />
      </View>
      <ProgressBar
        progress={otherDetails?.text1}
        progressValue={otherDetails?.text2}
        progressImage={otherDetails?.icon}
        config={{ taskProgressStyle: styles.line, progressStyles: styles.heading }}
      />
    </View>
  );
}

const getStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    header: { paddingBottom: SIZE[1], borderBottomWidth: SIZE[0.12], borderBottomColor: COLOR.DIVIDERS.LIGHT },
    days: { marginHorizontal: SIZE[2], marginTop: SIZE[2] },
    line: { marginHorizontal: SIZE[2], marginTop: SIZE[3] },
    heading: { color: COLOR.TEXT.BRAND_TEXT },
  });
