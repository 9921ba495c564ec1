/*
 * Shows the doctor's photo with a rating on its corner, the lines about the doctor, the diagnosis,
 * and a button that leads to the prescription. `state` and the default texts are first merged into
 * one record, `doctor`, from which the view takes its texts and addresses. A missing field does
 * not remove its element; it is either filled from the defaults or drawn empty.
 */
import { isNil, mapValues, omitBy } from 'es-toolkit';
import { View } from 'react-native';

import { imageUrl } from '@/config/origins';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Star from '@/lumo/src/components/common/Star';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

import Chevron from '../Chevron';
import { generateStyles } from './DoctorPrescriptionCard.styles';

export interface IDoctorPrescriptionCardProps {
  state?: {
    /**
     * Missing or empty, it gives way to the picture at `imageUrl('doctor')`.
     */
    image?: string;
    doctorRating?: string | number;
    /** Empty for a rating without a star. */
    starIcon?: string;
    heading?: string;
    name?: string;
    qualification?: string;
    noOfConsults?: string | number;
    noOfConsultText?: string;
    diagnosisHeading?: string;
    diagnosis?: string;
    viewPrescriptionButton?: string;
  } | null;
  /**
   * Called without arguments, so the press event does not reach the handler. Without a handler a
   * press does nothing.
   */
  actions?: { onViewPrescriptionClick?: () => void };
}

/**
 * Used for fields that are missing or null. An empty string is neither, so `heading: ''` leaves
 * the heading empty instead of bringing this one back.
 */
const DEFAULT_TEXTS = {
  heading: 'Your personalized regime sent by',
  noOfConsultText: 'Consults',
  diagnosisHeading: 'Diagnosis',
  viewPrescriptionButton: 'View complete prescription',
};

/** Who prescribed the treatment, what for, and the way to the whole prescription. */
export function DoctorPrescriptionCard({ state, actions }: IDoctorPrescriptionCardProps) {
  // Nil fields must go before the spread, or a null `heading` would overwrite its default: `{
  // heading: null, name: 'Dr. Rao' }` keeps the default heading and adds the name. An omitted
  // field has no key, so `doctor.starIcon` is `undefined` when none was sent, and that is what
  // chooses the built-in `Star` over an image.
  const doctor = mapValues({ ...DEFAULT_TEXTS, ...omitBy(state ?? {}, isNil) }, textOf);
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  // `styles.star` is spread into `Star`, which gets its width and height as props, while the image
  // takes the same record as its style. A field added to that style would therefore become a prop
  // of `Star` as well.
  return (
    <View>
      <View style={styles.doctor}>
        <View style={styles.photoHolder}>
          <OptimizedImage source={{ uri: doctor.image || imageUrl('doctor') }} viewWidth="HALF" style={styles.photo} />
          <View style={styles.rating}>
            <Typography variant="tag-regular" color={NEUTRALS.WHITE}>
              {doctor.doctorRating}
            </Typography>
            {doctor.starIcon === undefined ? (
              <Star {...styles.star} />
            ) : (
              <OptimizedImage source={{ uri: doctor.starIcon }} viewWidth="SMALL" style={styles.star} />
            )}
          </View>
        </View>
        <View style={styles.texts}>
          <Typography variant="body-base-light" color={NEUTRALS.BLACK} style={styles.heading}>
            {doctor.heading}
          </Typography>
          <Typography variant="subheading-bold" color={NEUTRALS.BLACK}>
            {doctor.name}
          </Typography>
          <Typography variant="tag-bold" color={TEXT.BRAND_TEXT}>
            {doctor.qualification}
          </Typography>
          <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
            <Typography variant="tag-bold" color={TEXT.SECONDARY_TEXT}>
              {doctor.noOfConsults}
            </Typography>{' '}
            {doctor.noOfConsultText}
          </Typography>
        </View>
      </View>
      <Typography variant="x-small" color={TEXT.SECONDARY_TEXT}>
        {doctor.diagnosisHeading}
      </Typography>
      <Typography variant="body-base-regular" color={TEXT.SECONDARY_TEXT}>
        {doctor.diagnosis}
      </Typography>
      <CustomPressable style={styles.button} onPress={() => actions?.onViewPrescriptionClick?.()}>
        <Typography variant="cta-label-sm" color={TEXT.BRAND_TEXT}>
          {doctor.viewPrescriptionButton}
        </Typography>
        <Chevron color={PRIMARY[500]} style={{ transform: [{ rotate: '-90deg' }] }} />
      </CustomPressable>
    </View>
  );
}
