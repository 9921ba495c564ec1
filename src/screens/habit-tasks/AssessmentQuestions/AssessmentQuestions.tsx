import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { record, text } from '@/core/shape';
import Button from '@/lumo/src/components/common/Button';
import CheckBoxList from '@/lumo/src/components/common/CheckBoxList';
import { ClearOfKeyboard } from '@/lumo/src/components/common/ClearOfKeyboard';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import { MiniAssessmentAppShell } from '@/lumo/src/components/common/MiniAssessmentAppShell';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';

import { AQCheckBoxItem } from './AQCheckBoxItem';
import { useAssessmentQuestionsScreen } from './useAssessmentQuestionsScreen';

const PICTURE_SIZE = 300;

export const params = record({ type: text, taskId: text });

/** The few questions that a task asks, one at a time. */
export function AssessmentQuestions({ navigation, route }: IScreenProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { type = '', taskId = '' } = params(route.params) ?? {};
  const [state, actions] = useAssessmentQuestionsScreen({ type, taskId });
  const { assessmentData: question, isLoading, isError, selectedId, typed, canSubmit } = state;

  // The error page, which stays, brings its own back button.
  useLayoutEffect(() => {
    if (isError) navigation.setOptions({ headerShown: false });
  }, [isError, navigation]);

  if (isLoading) return <MiniAssessmentAppShell />;
  if (isError || !question) return <ErrorComponent handleGoBack={actions.handleGoBack} />;
  const { input, options, image, button } = question;
  return (
    <View style={styles.page}>
      <ClearOfKeyboard>
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.column}
        >
          <Typography accessibilityRole="header" variant="body-base-regular" style={styles.question}>
            <RenderHtml>{question.text}</RenderHtml>
          </Typography>
          {(!!image || question.hideImage === false) && (
            <View style={styles.picture}>
              <OptimizedImage source={{ uri: image }} viewWidth="THIRD" resizeMode="contain" style={styles.picture} />
            </View>
          )}
          {options.length > 0 &&
            (input === 'text' ? (
              <ThemedTextInput
                variant="body-base-regular"
                accessibilityLabel="Your answer"
                placeholder="Enter Some Text"
                value={typed}
                style={styles.field}
                onChangeText={actions.setTyped}
              />
            ) : (
              <CheckBoxList
                data={options}
                values={selectedId}
                inputType={input}
                multipleSelect={input === 'checkbox'}
                CheckBoxItemRender={AQCheckBoxItem}
                onValueChange={actions.selectOption}
              />
            ))}
        </ScrollView>
        {!!button && (
          <View style={styles.foot}>
            <Button fullWidth textVariant="cta-label-lg" disabled={!canSubmit} onPress={actions.onCtaClick}>
              {button}
            </Button>
          </View>
        )}
      </ClearOfKeyboard>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    column: { gap: SIZE[3], paddingHorizontal: SIZE[2], paddingVertical: SIZE[3] },
    question: { textAlign: 'center' },
    picture: { alignSelf: 'center', width: PICTURE_SIZE, height: PICTURE_SIZE },
    field: { borderColor: COLOR.PRIMARY[500] },
    foot: { padding: SIZE[2] },
  });
