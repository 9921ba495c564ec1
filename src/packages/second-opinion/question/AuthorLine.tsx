/*
 * Draws the line with photo, name and time that heads both an answer and its replies. The photo
 * can be pressed only where a handler is given: the answer passes one, the replies do not.
 */
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import OptimizedImage, { IMAGE_SIZES } from '@/lumo/src/components/core/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { IReply } from '../shell/data/questionShapes';
import { generateStyles } from './QuestionWithAnswer.styles';

interface IAuthorLineProps extends Pick<IReply, 'author' | 'addedAt'> {
  onPhotoPress?: () => void;
}

/** Who wrote an answer or a reply, and when. */
export function AuthorLine({ author = {}, addedAt, onPhotoPress }: IAuthorLineProps) {
  // The default covers a missing author, which leaves photo and name empty but keeps the line's
  // layout.
  const styles = useThemedStyleSheet(generateStyles);
  // Built once and placed in either branch, so the photo looks the same with and without a press
  // target. When the name is missing, the label reads 'Profile of the expert'.
  const photo = <OptimizedImage source={{ uri: author.avatar }} size={IMAGE_SIZES.ICON} customStyles={styles.photo} />;
  return (
    <View style={styles.author}>
      {onPhotoPress ? (
        <CustomPressable
          accessibilityLabel={`Profile of ${author.displayName ?? 'the expert'}`}
          hitSlop={4}
          onPress={() => onPhotoPress()}
        >
          {photo}
        </CustomPressable>
      ) : (
        photo
      )}
      <View style={styles.name}>
        <Typography variant="body-base-regular">{author.displayName}</Typography>
        <Typography variant="x-small">{addedAt}</Typography>
      </View>
    </View>
  );
}
