import { range } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { getResponsiveSize } from '@/lumo/src/utils';

import { SectionCard } from './SectionCard';
import type { ICustomerSections, ISection } from './shape';

export interface ISectionsState {
  /** Absent until the back end has answered. */
  contactUsSectionsData?: ICustomerSections;
  /** Hides the cards. */
  isLoading?: boolean;
  isLoggedIn?: boolean;
  /** No answer is coming. */
  hasFailed?: boolean;
}

interface IContactUsSectionsProps {
  state?: ISectionsState;
  actions?: { getContactUsSections?: () => unknown };
}

/** Nothing for an answer that says nothing about them. */
const sectionsOf = ({ sections, emptyState }: ICustomerSections = {}): readonly ISection[] | undefined =>
  sections ?? (emptyState && [{ cards: [emptyState] }]);

/** A customer's own cards. They go with the login. */
export const ContactUsSections = (props: IContactUsSectionsProps) =>
  props.state?.isLoggedIn ? <SectionsOfCustomer {...props} /> : null;

function SectionsOfCustomer({ state = {}, actions }: IContactUsSectionsProps) {
  const { contactUsSectionsData: answer, isLoading, hasFailed } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const [shown, setShown] = useState({ answer, sections: sectionsOf(answer) ?? [] });
  if (shown.answer !== answer) setShown({ answer, sections: sectionsOf(answer) ?? shown.sections });

  const arrive = useEffectEvent(() => void actions?.getContactUsSections?.());
  useEffect(() => arrive(), []);

  if (!answer && !hasFailed) return <LoadingContactUsSections />;
  if (isLoading) return null;
  return shown.sections.map(({ title, cards, emptyState = {} }, place) => (
    <View key={place} style={styles.section}>
      {!!title && (
        <Typography role="heading" variant="heading-md-bold">
          {title}
        </Typography>
      )}
      {(cards.length > 0 ? cards : [emptyState]).map((card, index) => (
        <SectionCard key={index} {...card} />
      ))}
    </View>
  ));
}

function LoadingContactUsSections() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View testID="loading-sections" style={styles.section}>
      {range(3).map((place) => (
        <SkeletonBone key={place} height={getResponsiveSize(150)} style={styles.placeholder} />
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({ section: { gap: SIZE[1.5] }, placeholder: { borderRadius: BORDER_RADIUS[0.5] } });
