import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { IBottomSheetProps } from '@/lumo/src/components/common/AppModal';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

import { CancelOrderBSAppShell } from './CancelOrderBSAppShell';
import type { IIsCancelling } from './useCancelOrder';

export interface ICancelSheetProps extends Omit<IBottomSheetProps, 'children'> {
  isCancelling?: IIsCancelling;
}

interface IContent {
  title?: string;
  paragraphs?: readonly string[];
  children: ReactNode;
}

/** What all sheets of a cancellation share. While a request runs they have nothing to press. */
export function CancelSheet({
  isCancelling,
  title,
  paragraphs = [],
  children,
  ...sheet
}: ICancelSheetProps & IContent) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BACKGROUND, TEXT } = useTheme().DLS.COLOR;
  return (
    <BaseBottomSheet {...sheet} backgroundColor={BACKGROUND[200]}>
      {isCancelling?.isLoading ? (
        <CancelOrderBSAppShell />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Typography role="heading" variant="heading-sm-bold">
            {title}
          </Typography>
          {paragraphs.map((paragraph, place) => (
            <Typography key={place} variant="body-base-regular" color={convertHexToRGBA(TEXT.PRIMARY_TEXT, 0.7)}>
              {paragraph}
            </Typography>
          ))}
          {children}
        </ScrollView>
      )}
    </BaseBottomSheet>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ content: { gap: SIZE[1.5], minHeight: SIZE[21], padding: SIZE[2] } });
