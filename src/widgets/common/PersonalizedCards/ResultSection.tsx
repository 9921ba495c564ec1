/*
 * Draws one row of the result card, with a picture on the left and lines of text on the right. The
 * type picks the component for the picture from a table, and that component gets the whole section
 * and takes the fields it needs. Only a doctor's row has a text above its lines and markup within
 * them. Values come from the page, so they may be missing or empty.
 */
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Star from '@/lumo/src/components/common/Star';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

import { PercentageBar, RESULT_COLOUR } from './PercentageBar';
import { generateSectionStyles } from './PersonalizedCardTwo.styles';

interface ITextLine {
  label?: string;
  isBold?: boolean;
  textColor?: string;
}

export interface IResultSection {
  /** "ASSESSMENT_IMAGE", "RESULT_PERCENTAGE" or "DOCTOR". */
  type?: string;
  text?: readonly (ITextLine | null)[];
  /** Of the assessment or the doctor. */
  image?: string;
  /**
   * Goes to the ring and to the figure in its middle. The figure keeps what the ring drops: "72.9"
   * is written out but fills 72 percent.
   */
  percentage?: number | string;
  progressFillColor?: string;
  /** Of the doctor. */
  rating?: string;
  /** Above the doctor's lines. */
  topText?: string;
}

/**
 * Markup is rendered only when areRich is set; otherwise a label is shown as plain text. A line's
 * own colour comes first, then black for bold lines and the secondary colour for the others.
 */
function TextLines({ text, areRich = false }: Pick<IResultSection, 'text'> & { areRich?: boolean }) {
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  return recordsOf(text).map(({ label, isBold, textColor }, index) => (
    <Typography
      key={index}
      variant={isBold ? 'body-base-bold' : 'tag-regular'}
      color={textOf(textColor) || (isBold ? NEUTRALS.BLACK : TEXT.SECONDARY_TEXT)}
    >
      {areRich ? <RenderHtml>{label}</RenderHtml> : textOf(label)}
    </Typography>
  ));
}

/** The ring starts at its rightmost point: a quarter turn back brings that to the top. */
function Result({ percentage, progressFillColor }: IResultSection) {
  const styles = useThemedStyleSheet(generateSectionStyles);
  // Settled here rather than left to PercentageBar, whose default covers only undefined, and so
  // that the ring and its figure match.
  const colour = textOf(progressFillColor) || RESULT_COLOUR;
  return (
    <>
      <View style={styles.ring}>
        <PercentageBar size={125} percentage={percentage} progressFillColor={colour} />
      </View>
      <Typography variant="subheading-regular" color={colour} style={styles.figure}>
        {textOf(percentage)}
      </Typography>
    </>
  );
}

/**
 * The badge hangs on a rating that isn't empty. The double negation matters: an empty string left
 * in a View would be taken for text outside a Typography.
 */
function Doctor({ image, rating }: IResultSection) {
  const styles = useThemedStyleSheet(generateSectionStyles);
  const { NEUTRALS } = useTheme().DLS.COLOR;
  return (
    <View style={styles.doctor}>
      <OptimizedImage source={{ uri: image }} viewWidth="THIRD" style={styles.picture} />
      {!!textOf(rating) && (
        <View style={styles.badge}>
          <Typography variant="tag-regular" color={NEUTRALS.WHITE}>
            {rating}
          </Typography>
          <Star width={15} height={15} color="yellow" />
        </View>
      )}
    </View>
  );
}

const Assessment = ({ image }: IResultSection) => (
  <OptimizedImage
    source={{ uri: image }}
    viewWidth="THIRD"
    style={useThemedStyleSheet(generateSectionStyles).picture}
  />
);

/**
 * The keys are the types a page may send. A new kind of row needs an entry here, and its component
 * has to work with the fields of IResultSection.
 */
const PICTURES = { ASSESSMENT_IMAGE: Assessment, RESULT_PERCENTAGE: Result, DOCTOR: Doctor };

interface IResultSectionProps {
  section: IResultSection;
  topTextColor: string;
  /** A line divides it from the next one. */
  isLast: boolean;
}

/** A row of the result card: a picture, a ring or a doctor, with a few words beside it. */
export function ResultSection({ section, topTextColor, isLast }: IResultSectionProps) {
  const styles = useThemedStyleSheet(generateSectionStyles);
  const { type = '', text, topText } = section;
  // Passes over types that aren't in the table. Asking for an own key keeps out names such as
  // "toString", which every object inherits, and makes the cast below hold. The hook stands above
  // this return so that it runs on every render.
  if (!Object.hasOwn(PICTURES, type)) return null;
  const Picture = PICTURES[type as keyof typeof PICTURES];
  const isDoctor = type === 'DOCTOR';
  return (
    <View style={[styles.row, !isLast && styles.divided]}>
      <View style={styles.box}>
        <Picture {...section} />
      </View>
      <View style={styles.texts}>
        {isDoctor && (
          <Typography variant="tag-regular" color={topTextColor} style={styles.topText}>
            {textOf(topText)}
          </Typography>
        )}
        <TextLines text={text} areRich={isDoctor} />
      </View>
    </View>
  );
}
