import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';

import ActionButton from '../ActionButton';
import { RenderText } from '../CoachCard';

interface IFooterCtaProps {
  label?: string;
  color?: string;
  bgColor?: string;
  isButtonEnable?: boolean;
  isLoading?: boolean;
  onClick?: () => void;
}

function FooterCta({ isButtonEnable = false, onClick, ...look }: IFooterCtaProps) {
  const { COLOR, STROKE } = useTheme().DLS;
  return (
    <ActionButton
      {...look}
      size="md"
      disabled={!isButtonEnable}
      style={{ borderWidth: STROKE[2], borderColor: COLOR.PRIMARY[500] }}
      onPress={() => onClick?.()}
    />
  );
}

export interface IFooterSection {
  title?: string;
  subTitle?: string;
  button?: { label?: string; color?: string; bgColor?: string; isEnable?: boolean } | null;
}

interface IFooterProps {
  footerSection?: IFooterSection | null;
  actions?: { onClick?: () => void };
  isLoading?: boolean;
  isButtonEnable?: boolean;
}

/** When the order will be there, and what the customer can do about it. */
export function Footer({ footerSection, actions, isLoading, isButtonEnable }: IFooterProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  if (!footerSection) return null;
  const { title, subTitle } = footerSection;
  const button = recordOf(footerSection.button);
  const hasTexts = Boolean(textOf(title) || textOf(subTitle));
  return (
    <View style={hasTexts && styles.row}>
      {hasTexts && (
        <View style={styles.texts}>
          <RenderText text={title} color={BLACK} />
          <RenderText text={subTitle} variant="tag-bold" color={BLACK} testID="expectedDeliveryDate" />
        </View>
      )}
      {button && (
        <FooterCta
          label={button.label}
          color={button.color}
          bgColor={button.bgColor}
          isButtonEnable={isButtonEnable}
          isLoading={isLoading}
          onClick={actions?.onClick}
        />
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] }, texts: { flex: 1 } });
