/*
 * Renders the photo tiles within a chat, with an optional link to a guide sheet. The upload itself
 * runs outside: this step receives its progress as state and turns a fresh success into an answer
 * through onValueChange. Two effects do the rest, one clearing the photos on entry and exit, the
 * other watching for success to change from false to true.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IUploadImages, IWhatToUpload } from '@/shared/assessment/useUploadImages';
import type { IAnswerRecord, OptionId } from '@/stores/form-questions';

import { PhotoTiles } from './PhotoTiles';
import { WhatToUploadBottomSheet } from './WhatToUploadBottomSheet';

/**
 * Everything is optional, so a step with no data or handlers still renders and its calls do
 * nothing.
 */
interface IUploadImageDAProps {
  state: Partial<Pick<IUploadImages['state'], 'isLoading' | 'toggleBottomSheet' | 'uploadImageSuccess'>> & {
    option?: OptionId;
    category?: string;
    whatToUploadBottomSheetText?: string;
    whatToUploadBottomSheetData?: IWhatToUpload;
  };
  actions: Partial<
    Pick<IUploadImages['actions'], 'onImagesSubmit' | 'onImageCancelled' | 'handleToggleBottomSheet' | 'startAfresh'>
  > & { onValueChange?: (selection: readonly IAnswerRecord[]) => void };
}

/** The photo step of a chat. The chat's Next uploads; an upload that succeeds while the step shows answers it. */
export function UploadImageDA({ state, actions }: IUploadImageDAProps) {
  const { option = 0, uploadImageSuccess = false, whatToUploadBottomSheetText } = state;
  const styles = useThemedStyleSheet(generateStyles);

  // The tiles start empty, so the photos behind them must too; and none may wait for the next photo step.
  const startAfresh = useEffectEvent(() => actions.startAfresh?.());
  // The empty list ties the clearing to mount and unmount. With `actions` as a dependency, a new
  // actions object would wipe photos already picked.
  useEffect(() => {
    startAfresh();
    return () => startAfresh();
  }, []);

  // Starts from the value at mount, so a success left over from an earlier step isn't taken for
  // this one.
  const hadSucceeded = useRef(uploadImageSuccess);
  const answer = useEffectEvent(() => actions.onValueChange?.([{ option, text: 'I have submitted the images' }]));
  useEffect(() => {
    if (uploadImageSuccess && !hadSucceeded.current) answer();
    // Stored after the check. For false, true, true the answer goes out at the second value only;
    // a drop back to false arms it again.
    hadSucceeded.current = uploadImageSuccess;
  }, [uploadImageSuccess]);

  return (
    <View style={styles.step}>
      <PhotoTiles isUploading={state.isLoading} actions={actions} />
      {!!whatToUploadBottomSheetText && (
        <CustomPressable style={styles.link} onPress={() => actions.handleToggleBottomSheet?.()}>
          <Typography variant="body-base-regular" style={styles.linkText}>
            {whatToUploadBottomSheetText}
          </Typography>
        </CustomPressable>
      )}
      {state.toggleBottomSheet && (
        <WhatToUploadBottomSheet
          isInChat
          toggleBottomSheet
          category={state.category}
          whatToUploadBottomSheetData={state.whatToUploadBottomSheetData}
          setToggleBottomSheetVisible={() => actions.handleToggleBottomSheet?.()}
        />
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    step: { alignSelf: 'stretch', paddingTop: SIZE[1] },
    link: { alignSelf: 'center', padding: SIZE[1.5] },
    linkText: { textDecorationLine: 'underline' },
  });
