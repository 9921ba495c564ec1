import { useForm } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import Typography from '@/lumo/src/components/common/Typography';
import { useOncePerOpening, useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { FormField } from '../../profile/FormField';
import { WideButton } from '../WideButton';

export interface ISubmitExperienceProps {
  title?: string;
  buttonText?: string;
  actions?: { onSubmitClick?: (feedback: string) => void };
  setOpenModal: (isOpen: boolean) => void;
  setSuccessfeedback: (change: (isShown: boolean) => boolean) => void;
}

const FEEDBACK_INPUT = { FEEDBACK: 'feedback' } as const;
const LONGEST_FEEDBACK = 300;

/** A sheet for a few words. It is open for as long as it is drawn. */
export function SubmitExperience({
  title = 'Please let us know how we can improve your experience',
  buttonText,
  actions,
  setOpenModal,
  setSuccessfeedback,
}: ISubmitExperienceProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  const { control, handleSubmit } = useForm({ defaultValues: { [FEEDBACK_INPUT.FEEDBACK]: '' } });
  const close = () => setOpenModal(false);
  const submit = useOncePerOpening(true, ({ feedback }: { feedback: string }) => {
    actions?.onSubmitClick?.(feedback);
    setSuccessfeedback((isShown) => !isShown);
    close();
  });
  return (
    <BaseBottomSheet visible onBackButtonPress={close} onBackdropPress={close}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {!!title && (
          <Typography role="heading" variant="heading-sm-bold" style={styles.title}>
            {title}
          </Typography>
        )}
        <FormField
          state={{
            control,
            name: FEEDBACK_INPUT.FEEDBACK,
            rules: { required: true },
            test: { accessibilityLabel: 'Your feedback' },
          }}
          textFieldConfig={{
            multiline: true,
            numberOfLines: 4,
            maxLength: LONGEST_FEEDBACK,
            textInputStyle: styles.input,
          }}
        />
        <WideButton label={buttonText || 'Submit'} color={PRIMARY[500]} onPress={() => void handleSubmit(submit)()} />
      </ScrollView>
    </BaseBottomSheet>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    content: { padding: SIZE[2] },
    title: { marginBottom: SIZE[2], textAlign: 'center', color: COLOR.NEUTRALS.BLACK },
    input: { backgroundColor: COLOR.BACKGROUND[200] },
  });
