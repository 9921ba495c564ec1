/*
 * The full page for picking and sending photos. useUploadImages holds the page data, the photos
 * and the sheet's toggle; this component asks it to load, then draws from its state and hands its
 * actions to the tiles, buttons and guide. Until the data is here a notice takes the place of the
 * page, but only while no photo is picked. The system back key and the cancel button share one
 * handler.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { record, text } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { ImageContainer } from '@/lumo/src/components/common/ImageContainer';
import Loading from '@/lumo/src/components/common/Loading';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import type { IScreenProps } from '@/navigation/routeTable';
import { useBackKey } from '@/navigation/useBackKey';
import { useRawUserStore } from '@/session/user';
import { ERROR_FETCHING_DATA, useUploadImages } from '@/shared/assessment/useUploadImages';

import { FilledButton } from './FilledButton';
import { PhotoTiles } from './PhotoTiles';
import { UploadImageFeedbackComponent } from './UploadImageFeedbackComponent';
import { WhatToUploadBottomSheet } from './WhatToUploadBottomSheet';

/**
 * The part of the route params that decides which page data to fetch; the upload hook gets the
 * whole route.
 */
export const pageChoice = record({ source: text, category: text });

/** Two photos for the doctor. */
export function UploadImages({ route, navigation }: IScreenProps) {
  // Params that don't fit the record count as none, so both values become empty text and the fetch
  // still runs.
  const { source = '', category = '' } = pageChoice(route.params) ?? {};
  const { state, actions } = useUploadImages({ route, navigation });
  const styles = useThemedStyleSheet(generateStyles);
  const { PILLS } = useTheme().DLS.COLOR;
  const { getImageUploadData } = actions;

  // Reads the latest getImageUploadData without making it a dependency, so a new function from a
  // render doesn't start another fetch.
  const load = useEffectEvent(() => void getImageUploadData({ source, category }));
  // A login that has lapsed leaves the page empty.
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  // The login state is listed although load doesn't use it: a change there fetches again and can
  // fill a page that came back empty.
  useEffect(() => load(), [source, category, isLoggedIn]);
  useBackKey(actions.handleBack);

  // Counts the picked photos. It chooses the title and feedback, enables submit, and keeps the
  // tiles mounted during a later fetch.
  const count = state.uploadedImages.length;
  // Other views fetch the same page data. That must not take away tiles that hold photos.
  if (count === 0 && (state.isFetchingData || state.isError || !state.imageUploadData)) {
    // Covers three cases: a fetch shows the loader, an error shows its text, and no data with
    // neither of them leaves the screen blank.
    return (
      <View style={[styles.screen, styles.notice]}>
        <Loading isLoading={state.isFetchingData} mayLeave />
        {state.isError && (
          <Typography variant="body-base-light" style={styles.centred}>
            {ERROR_FETCHING_DATA}
          </Typography>
        )}
      </View>
    );
  }

  // The fallbacks matter once a photo is picked: the notice is then skipped even if the page data
  // is gone, and the page renders without its texts.
  const { uploadImagesScreenData: page = {}, whatToUploadBottomSheetData } = state.imageUploadData ?? {};
  // With no photo the share title shows and submit is disabled. One photo is enough to change the
  // title and enable it. While an upload runs, submit is busy and the tiles are locked, but cancel
  // stays usable.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.column}>
        <View style={styles.group}>
          <Typography variant="heading-sm-bold" role="heading">
            {count === 0 ? page.shareImagesTitle : page.uploadImagesTitle}
          </Typography>
          <Typography variant="body-base-light">
            {page.needHelpText}
            <Typography variant="body-base-bold">{page.whatToUploadText}</Typography>
          </Typography>
          <Typography variant="body-base-light">{page.uploadPhotosText}</Typography>
        </View>
        <UploadImageFeedbackComponent {...page} uploadedImagesLength={count} />
        <PhotoTiles isUploading={state.isLoading} actions={actions} />
        <Typography variant="tag-regular" style={styles.centred}>
          {page.confidentialText}
        </Typography>
        <View style={styles.group}>
          <FilledButton
            label={page.submitCtaLabel}
            disabled={count === 0}
            isBusy={state.isLoading}
            onPress={() => void actions.onSubmit()}
          />
          <FilledButton
            label={page.cancelCtaLabel}
            plainColor={PILLS.BACKGROUND_DISABLED}
            onPress={actions.handleBack}
          />
        </View>
      </ScrollView>
      <CustomPressable style={styles.guideBar} onPress={actions.handleToggleBottomSheet}>
        <ImageContainer image={page.upArrowAssetUrl} />
        <Typography variant="body-base-bold">{page.whatToUploadBottomSheetText}</Typography>
      </CustomPressable>
      {state.toggleBottomSheet && (
        <WhatToUploadBottomSheet
          toggleBottomSheet
          category={category}
          whatToUploadBottomSheetData={whatToUploadBottomSheetData}
          setToggleBottomSheetVisible={actions.handleToggleBottomSheet}
        />
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    notice: { justifyContent: 'center', padding: SIZE[3] },
    column: { padding: SIZE[2], gap: SIZE[2] },
    group: { gap: SIZE[1] },
    centred: { textAlign: 'center' },
    guideBar: {
      alignItems: 'center',
      padding: SIZE[1],
      backgroundColor: COLOR.NEUTRALS.WHITE,
      boxShadow: `0 -2px 8px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.1)}`,
    },
  });
