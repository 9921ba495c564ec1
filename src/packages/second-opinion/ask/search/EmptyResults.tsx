import { ScrollView, StyleSheet } from 'react-native';

import { mediaUrl } from '@/config/origins';
import { pathTo } from '@/core/navigation/pathTo';
import { ClearOfKeyboard } from '@/lumo/src/components/common/ClearOfKeyboard';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { SO_ROUTES } from '../../shell/routeNames';
import { useActions } from '../../shell/useActions';

const ASK = { actionName: 'APP_AUTH_NAV', params: pathTo(SO_ROUTES.ASK_A_QUESTION) };

/** It scrolls, because on a small phone the open keyboard would hide its button. */
export function EmptyResults() {
  const styles = useThemedStyleSheet(generateStyles);
  const { genericActionHandler } = useActions();
  return (
    <ClearOfKeyboard>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
        <OptimizedImage
          source={{ uri: mediaUrl('misc/others/EMPTY_QUESTION_x1nu92.png?tr=w-600') }}
          resizeMode="contain"
          style={styles.picture}
        />
        <Typography variant="body-base-regular" style={styles.text}>
          There are no similar questions. Do you want to ask a doctor?
        </Typography>
        <Button fullWidth label="Ask Question" onPress={() => genericActionHandler(ASK)} />
      </ScrollView>
    </ClearOfKeyboard>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    column: { alignSelf: 'center', gap: SIZE[2], width: SIZE[28.5], paddingVertical: SIZE[15] },
    picture: { alignSelf: 'center', width: SIZE[15], height: SIZE[15] },
    text: { textAlign: 'center' },
  });
