import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { Verified } from '@/lumo/src/components/common/Verified';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { getFormattedDate } from '@/lumo/src/utils';

export interface IReviewAndQnaAuthorProps {
  state: {
    authorName?: string;
    isVerified?: boolean;
    /** When it was written. */
    text?: string | number;
  };
}

/** Who wrote a review or a question, and when. */
export function ReviewAndQnaAuthor({ state: { authorName = '', isVerified, text = '' } }: IReviewAndQnaAuthorProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View>
      <View style={styles.row}>
        <Typography accessible testID="authorName" variant="body-base-light" style={styles.name}>
          {authorName}
        </Typography>
        {isVerified && (
          <View accessible role="img" accessibilityLabel="Verified" testID="VERIFIED_TICK" style={styles.badge}>
            <Verified />
          </View>
        )}
      </View>
      <Typography accessible testID="reviewDate" variant="x-small" style={styles.date}>
        {getFormattedDate(text)}
      </Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    name: { flexShrink: 1 },
    badge: { width: SIZE[2], height: SIZE[2], marginLeft: SIZE[0.5], justifyContent: 'center' },
    date: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
