import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { Body, type ICoachBody } from './Body';
import { Footer, type ICoachFooterProps } from './Footer';
import { Header, type ICoachHeader } from './Header';

export interface ICoachCard {
  header?: ICoachHeader | null;
  body?: ICoachBody | null;
  footer?: Pick<ICoachFooterProps, 'cta'> | null;
}

export type ICoachCardProps = ICoachCard & Omit<ICoachFooterProps, 'cta'>;

/** What a coach or a programme of care has to say to the customer, and a button to answer with. */
export function CoachCard({ header, body, footer, actions, isLoading }: ICoachCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.card}>
      <View style={styles.content}>
        <Header {...header} />
        <Body {...body} />
      </View>
      <Footer {...footer} actions={actions} isLoading={isLoading} />
    </View>
  );
}

const generateStyles = ({ DIMENSION, DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    // Cards side by side are equally high, with their buttons on one line.
    card: {
      flexGrow: 1,
      width: DIMENSION.window.width - SIZE[4],
      borderRadius: BORDER_RADIUS[2],
      borderWidth: SIZE[0.12],
      borderColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    content: { flexGrow: 1 },
  });
