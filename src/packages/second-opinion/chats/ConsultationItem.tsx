import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import Avatar from '@/lumo/src/components/core/Avatar';
import { ArrowRightGreen } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { ConsultationListItem } from '../shell/data/consultationList';
import { generateStyles } from './Consultations.styles';
import { ConsultListRating } from './ConsultListRating';

interface IConsultationItemProps {
  name?: string;
  avatar?: string;
  time?: string;
  ctaText?: string;
  /** Whether the line with `ctaText` shows. */
  viewPrescription?: boolean;
  lastItem?: boolean;
  ratingCta?: ConsultationListItem['ratingCta'];
  onChatPress?: () => void;
  handleRatingSelection?: (rating: number) => () => void;
  openFeedback?: () => void;
}

export function ConsultationItem(props: IConsultationItemProps) {
  const { name = '', avatar, time, ctaText, viewPrescription = true, lastItem, ratingCta } = props;
  const { onChatPress, handleRatingSelection, openFeedback } = props;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      {/* The line is the row's button for screen readers, which must reach the stars too. */}
      <CustomPressable accessible={false} tabIndex={-1} onPress={onChatPress}>
        <CustomPressable style={styles.line} onPress={onChatPress}>
          <Avatar image={avatar} text={name} />
          <View style={styles.texts}>
            <View style={styles.firstLine}>
              <Typography variant="body-base-bold" numberOfLines={1} style={styles.name}>
                {name}
              </Typography>
              <Typography variant="x-small" style={styles.secondary}>
                {time}
              </Typography>
            </View>
            {viewPrescription && (
              <View style={styles.cta}>
                <Typography variant="cta-label-sm" style={styles.ctaText}>
                  {ctaText}
                </Typography>
                <ArrowRightGreen />
              </View>
            )}
          </View>
        </CustomPressable>
        {ratingCta && handleRatingSelection && openFeedback && (
          <ConsultListRating {...ratingCta} onSelectRating={handleRatingSelection} openFeedback={openFeedback} />
        )}
      </CustomPressable>
      {!lastItem && <View style={styles.divider} />}
    </>
  );
}
