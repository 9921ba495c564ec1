/*
 * Draws a method's row: icon, title, pills, subtitle, balance line and, at the end, a radio button
 * or an opening mark. The texts and colours come from the method's record, while rowFlags judges
 * what the wallet links and the amount allow to show. The row keeps no open state of its own. A
 * press hands its index and the transition to handleAccordionToggle, and the outcome comes back as
 * isActive.
 */
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { transitionAnimation } from '@/lumo/src/utils/transitionAnimation';
import { PAYMENT_CONSTANT } from '@/shared/payments/engine';

import { rowExtras, rowFlags, rupees } from './methodRow';
import { OpenMark } from './OpenMark';
import { generateStyles } from './sections.styles';
import type { ISoloSectionProps } from './types';

/** The line of a method that is always shown. A press selects the method. */
export function MethodHead(row: ISoloSectionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { ERROR, SUCCESS, TAG, TEXT } = useTheme().DLS.COLOR;
  const { data, index, isActive, group, actions } = row;
  const { display = {}, colors = {}, isDisable } = data;
  // The extras may come back as nothing, hence the empty record; the default then still gives the
  // link pill its words.
  const { tag, linkTag = 'Link account' } = rowExtras(data) ?? {};
  // The flags need the whole row, since they weigh the amount and the wallet links too.
  // isUnderLimit merely turns the subtitle to the error colour here; it is isDisable that stops
  // the press.
  const { showLinkTag, showBalance, isUnderLimit } = rowFlags(row);
  const isRadio = data.sectionStyle === 'radio';
  // A linked LazyPay account has no balance here, so its row says "Account linked". A Simpl
  // balance that is missing or the number 0 ends in the same words.
  const balance = data.method === PAYMENT_CONSTANT.SIMPL ? row.simplBnplData?.simplBalance : undefined;

  // Callers pass the method's own colour if it has one and the theme's otherwise, so a record may
  // set the text colour and leave the background to the theme.
  const pill = (label: string, color: string, backgroundColor: string) => (
    <Typography variant="x-small" color={color} style={[styles.pill, { backgroundColor }]}>
      {label}
    </Typography>
  );

  // Radio rows report themselves as checked and the others as expanded, in step with the mark
  // drawn at the end of the row.
  return (
    <CustomPressable
      testID={`method-${data.method}`}
      {...(isRadio ? { accessibilityRole: 'radio', 'aria-checked': isActive } : { 'aria-expanded': isActive })}
      disabled={isDisable}
      style={[styles.head, isDisable && styles.disabled]}
      onPress={() => actions.handleAccordionToggle(index, transitionAnimation)}
    >
      <View style={data.sectionAlignment && styles.framedIcon}>
        <OptimizedImage
          source={{ uri: display.icon }}
          viewWidth="SMALL"
          resizeMode="contain"
          style={group ? styles.smallIcon : styles.icon}
        />
      </View>
      <View style={styles.texts}>
        <View style={styles.titleLine}>
          <Typography variant={group ? 'body-base-regular' : 'body-base-bold'}>{display.title}</Typography>
          {tag && pill(tag, colors.tag ?? TAG.HIGHLIGHTED_TAG_TEXT, colors.tagBg ?? TAG.HIGHLIGHTED_TAG_BACKGROUND)}
          {showLinkTag &&
            pill(linkTag, colors.linkTag ?? TEXT.BRAND_TEXT, colors.linkTagBg ?? TAG.DEFAULT_TAG_BACKGROUND)}
        </View>
        {!!display.subtitle && (
          <Typography
            variant="tag-regular"
            color={isUnderLimit || isDisable ? ERROR[500] : (data.subtitleColor ?? SUCCESS[500])}
          >
            <RenderHtml>{display.subtitle}</RenderHtml>
          </Typography>
        )}
        {showBalance && (
          <Typography variant="tag-regular" style={styles.good}>
            {balance ? `Available balance ${rupees(balance)}` : 'Account linked'}
          </Typography>
        )}
      </View>
      {isRadio ? <PlainRadioButton isChecked={isActive} /> : <OpenMark isOpen={isActive} />}
    </CustomPressable>
  );
}
