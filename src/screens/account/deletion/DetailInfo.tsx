/*
 * Opens the deletion with a heading and a list of what the account holds, each row with a text, a
 * value and an optional icon. The list and its title are left out when there are no holdings. The
 * button marked DETAILS_PRIMARY closes the sheet, and another one leads to the step named in its
 * link.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { CtaIdentifier } from '@/stores/overlays';

import { generateStyles } from './deletion.styles';
import type { IStepButton, Step } from './deletionFlow';
import { StepButtons } from './StepButtons';
import type { DeletionActions } from './useDeleteAccount';

/** What the customer would lose. */
export function DetailInfo({ state, actions }: { state: Step<'details'>; actions: DeletionActions }) {
  // Two holdings may carry the same text, so the row's key puts the place in front, as in
  // "0-Wallet" and "1-Wallet". Each row is marked accessible, which makes a screen reader take its
  // texts as one element.
  const { heading, subHeading, title, lists, cta } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const report = useEffectEvent(actions.triggeredDeleteProfileClickedAnalytics);
  // The report carries the lists, so it is tied to them: it goes out on mount and again when
  // another array arrives, even one with equal contents.
  useEffect(() => report({ lists }), [lists]);

  // Decides by the identifier and not by variant or text, so a button keeps its effect when its
  // label changes.
  function onPress({ identifier, link }: IStepButton): void {
    if (identifier === CtaIdentifier.DETAILS_PRIMARY) actions.closeBottomSheet();
    else actions.setCurrentStepHandler(link.actionData);
  }

  return (
    <View testID="detailInfo" style={styles.step}>
      <ScrollView contentContainerStyle={styles.texts}>
        <Typography role="heading" variant="heading-sm-bold">
          {heading}
        </Typography>
        <Typography variant="body-base-regular" style={styles.secondary}>
          {subHeading}
        </Typography>
        {lists.length > 0 && (
          <View style={styles.holdings}>
            <Typography variant="body-base-regular">{title}</Typography>
            {lists.map(({ icon, text, subText, value }, place) => (
              <View key={`${place}-${text}`} accessible style={styles.row}>
                {!!icon && (
                  <View style={styles.iconFrame}>
                    <OptimizedImage source={{ uri: icon }} viewWidth="FULL" style={styles.icon} />
                  </View>
                )}
                <View style={styles.rowText}>
                  <Typography variant="body-base-regular">{text}</Typography>
                  <Typography variant="tag-regular" style={styles.secondary}>
                    {subText}
                  </Typography>
                </View>
                <Typography variant="body-base-bold">{value}</Typography>
              </View>
            ))}
          </View>
        )}
      </ScrollView>
      <StepButtons cta={cta} onPress={onPress} />
    </View>
  );
}
