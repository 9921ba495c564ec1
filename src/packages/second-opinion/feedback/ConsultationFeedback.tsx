import { Keyboard, ScrollView, View } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { StateAnimation } from '../consultation/states/StateAnimation';
import { CloseButton } from '../shell/ScreenSheet';
import { SO_STRINGS } from '../shell/strings';
import { generateStyles } from './ConsultationFeedback.styles';
import { ConsultationFeedbackList } from './ConsultationFeedbackList';
import { ConsultationFeedbackRating } from './ConsultationFeedbackRating';
import { type IConsultationFeedbackProps, useConsultationFeedback } from './useConsultationFeedback';

type Form = ReturnType<typeof useConsultationFeedback>;

function ConsultationFeedbackOther({ otherSelected, otherFeedback, onOtherFeebackChange }: Form) {
  const styles = useThemedStyleSheet(generateStyles);
  if (!otherSelected) return null;
  return (
    <View style={styles.banded}>
      <ThemedTextInput
        multiline
        variant="body-base-regular"
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        placeholder={SO_STRINGS.shareYourExperience}
        accessibilityLabel={SO_STRINGS.shareYourExperience}
        value={otherFeedback}
        style={styles.textBox}
        onChangeText={onOtherFeebackChange}
        onSubmitEditing={() => Keyboard.dismiss()}
      />
    </View>
  );
}

interface ICtaProps {
  selectedRating: number;
  ctaText?: string;
  onCtaPress: () => void;
}

function ConsultationFeedbackCta({ selectedRating, ctaText = 'Submit', onCtaPress }: ICtaProps) {
  const styles = useThemedStyleSheet(generateStyles);
  if (!selectedRating) return null;
  return (
    <View style={styles.cta}>
      <Button fullWidth textVariant="body-base-bold" label={ctaText} onPress={onCtaPress} />
    </View>
  );
}

function ConsultationFeedbackSuccess({ thankYouText, onPress }: { thankYouText?: string; onPress: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CustomPressable style={styles.block} onPress={onPress}>
      <StateAnimation name="sessionCompleteTick" />
      <Typography variant="heading-sm-bold" style={styles.centred}>
        {thankYouText}
      </Typography>
    </CustomPressable>
  );
}

/** Opens by itself, where the back end asks how the consultation was. */
export function ConsultationFeedback(props: IConsultationFeedbackProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const form = useConsultationFeedback(props);
  const { feedbackData, showModal, feedbackSuccess, selectedRating, handleSubmitRating, onClose } = form;
  if (!feedbackData) return null;
  return (
    <BaseBottomSheet
      visible={showModal}
      showDash={false}
      containerStyle={styles.sheet}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
    >
      {feedbackSuccess ? (
        <ConsultationFeedbackSuccess {...feedbackData} onPress={onClose} />
      ) : (
        <>
          {/* A press beside the controls puts the keyboard away. */}
          <ScrollView keyboardShouldPersistTaps="handled">
            <ConsultationFeedbackRating {...feedbackData} {...form} />
            <ConsultationFeedbackList {...feedbackData} {...form} />
            <ConsultationFeedbackOther {...form} />
          </ScrollView>
          <ConsultationFeedbackCta {...feedbackData} selectedRating={selectedRating} onCtaPress={handleSubmitRating} />
        </>
      )}
      <CloseButton style={styles.close} onPress={onClose} />
    </BaseBottomSheet>
  );
}
