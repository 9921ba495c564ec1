import { clamp, range } from 'es-toolkit';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { AwardsIcon, StarIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import type { DoctorProfile } from '../shell/data/expertShapes';

const STAR = '#F6CA4C';
const MOST_STARS = 5;

export function ProfileAllDetails({ doctor }: { doctor: DoctorProfile }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  const { aboutDetails, specialitiesDetails, languagesDetails, reviewDetails, awardsDetails } = doctor;
  return (
    <>
      {aboutDetails && (
        <Section label={aboutDetails.label}>
          <Typography variant="tag-regular" style={styles.inset}>
            {aboutDetails.value}
          </Typography>
        </Section>
      )}
      <Tags label={specialitiesDetails?.label} names={specialitiesDetails?.value?.split(',')} />
      <Tags label={languagesDetails?.label} names={languagesDetails?.value} />
      {!!reviewDetails?.value?.length && (
        <Section isSetOff label={reviewDetails.label}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.reviews}>
            {reviewDetails.value.map((review, place) => (
              <Review key={place} {...review} />
            ))}
          </ScrollView>
        </Section>
      )}
      {!!awardsDetails?.value?.length && (
        <Section isSetOff label={awardsDetails.label}>
          {awardsDetails.value.map(({ title, subtitle }, place) => (
            <View key={place} style={[styles.inset, styles.award]}>
              <View style={styles.awardIcon}>
                <AwardsIcon size={24} color={PRIMARY[500]} />
              </View>
              <View style={styles.awardTexts}>
                <Typography variant="tag-bold">{title}</Typography>
                <Typography variant="tag-regular">{subtitle}</Typography>
              </View>
            </View>
          ))}
        </Section>
      )}
    </>
  );
}

function Section({ label, isSetOff = false, children }: { label?: string; isSetOff?: boolean; children: ReactNode }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      {isSetOff && <View style={styles.band} />}
      <View style={styles.section}>
        <Typography role="heading" variant="subheading-bold" style={styles.inset}>
          {label}
        </Typography>
        {children}
      </View>
    </>
  );
}

function Tags({ label, names = [] }: { label?: string; names?: readonly string[] }) {
  const styles = useThemedStyleSheet(generateStyles);
  if (names.length === 0) return null;
  return (
    <Section label={label}>
      <View style={[styles.inset, styles.tags]}>
        {names.map((name, place) => (
          <View key={place} style={styles.tag}>
            <Typography variant="tag-regular">{name}</Typography>
          </View>
        ))}
      </View>
    </Section>
  );
}

function Review({ rating = 0, name, body }: { rating?: number; name?: string; body?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  const stars = clamp(Math.floor(rating), 0, MOST_STARS);
  return (
    <View style={styles.review}>
      <View accessible role="img" aria-label={`${stars} of ${MOST_STARS} stars`} style={styles.stars}>
        {range(stars).map((star) => (
          <StarIcon key={star} size={14} color={STAR} fill={STAR} />
        ))}
      </View>
      <Typography variant="tag-bold">{name}</Typography>
      <Typography variant="tag-regular" numberOfLines={4}>
        {body}
      </Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    section: { gap: SIZE[1], marginTop: SIZE[2] },
    inset: { marginHorizontal: SIZE[2] },
    band: { height: SIZE[1], marginTop: SIZE[2], backgroundColor: COLOR.BACKGROUND[100] },
    tags: { flexDirection: 'row', flexWrap: 'wrap', gap: SIZE[1] },
    tag: {
      maxWidth: '100%',
      paddingVertical: SIZE[0.5],
      paddingHorizontal: SIZE[1.5],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.SECONDARY[500],
    },
    reviews: { gap: SIZE[1.5], paddingHorizontal: SIZE[2] },
    review: {
      gap: SIZE[0.5],
      width: SIZE[36.25],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.SECONDARY[100],
    },
    stars: { flexDirection: 'row', gap: SIZE[0.25] },
    award: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    awardIcon: { padding: SIZE[1], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.SECONDARY[100] },
    awardTexts: { flex: 1 },
  });
