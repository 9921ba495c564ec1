/*
 * Draws the top of a question: the category's icon at the side, the title, and a line with who
 * asked and when. It shows the texts as they are given, so shortening them and choosing the
 * separator is left to the caller.
 */
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import OptimizedImage, { IMAGE_SIZES } from '@/lumo/src/components/core/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateStyles } from './Question.styles';

/**
 * From the name of a category to the address of its picture.
 */
export type CategoryImageMap = Readonly<Record<string, string>>;

interface IQuestionHeadingProps {
  title: string;
  /**
   * The name alone, as 'Asked by' is put in front of it here.
   */
  askedBy: string;
  /**
   * Hidden from screen readers, which would otherwise read out the bare sign between name and
   * time.
   */
  separator: string;
  timeStamp?: string;
  category?: string;
  /**
   * Comes from the dynamic configuration and may still be missing. It then counts as empty, and no
   * icon is drawn.
   */
  categoryImageMap?: CategoryImageMap;
}

/** Who asked what and when, beside the icon of the category. Without an icon its place stays free. */
export function QuestionHeading({
  title,
  askedBy,
  separator,
  timeStamp,
  category = '',
  categoryImageMap = {},
}: IQuestionHeadingProps) {
  // The picture is looked up with Object.hasOwn because a plain object also inherits names: a
  // category called 'constructor' would otherwise find a function and not an address. The box
  // around it has a fixed size, so titles line up with or without a picture.
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.header}>
      <View style={styles.icon}>
        {Object.hasOwn(categoryImageMap, category) && (
          <OptimizedImage
            source={{ uri: categoryImageMap[category] }}
            size={IMAGE_SIZES.ICON}
            customStyles={styles.icon}
          />
        )}
      </View>
      <View style={styles.heading}>
        <Typography variant="body-base-bold">{title}</Typography>
        <View style={styles.metaLine}>
          <Typography variant="tag-regular" style={styles.meta}>{`Asked by ${askedBy}`}</Typography>
          <Typography aria-hidden variant="tag-bold" style={styles.meta}>
            {separator}
          </Typography>
          <Typography variant="tag-regular" style={styles.meta}>
            {timeStamp}
          </Typography>
        </View>
      </View>
    </View>
  );
}
