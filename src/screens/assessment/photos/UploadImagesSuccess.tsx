/*
 * Confirms that the photos were sent, with texts taken from the route params. It reports the
 * success to analytics, then waits for the user to go on. The header's back icon, the continue
 * button and the system back key all lead to goOn, which runs the caller's callback and leaves the
 * screen once.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { getCurrentBrand } from '@/config/brand';
import { RouteActions } from '@/core/navigation/routeActions';
import { CONSULT_AREA, SCREENS } from '@/core/navigation/screenNames';
import { record } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import Header from '@/navigation/header';
import { useGoBack } from '@/navigation/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { useBackKey } from '@/navigation/useBackKey';
import { imageUploadData, uploadParams, useUploadEventData } from '@/shared/assessment/useUploadImages';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { FilledButton } from './FilledButton';

/**
 * The upload params plus the texts of this screen, so the caller's callback and analytics data
 * come through the same record.
 */
export const successParams = record({
  ...uploadParams.fields,
  uploadImagesSuccessScreenData: imageUploadData.fields.uploadImagesSuccessScreenData,
});

export function UploadImagesSuccess({ route, navigation }: IScreenProps) {
  const params = successParams(route.params) ?? {};
  const { checkMarkAssetUrl, successText, imageSentText, continueCtaLabel } =
    params.uploadImagesSuccessScreenData ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  const goBack = useGoBack();
  // A ref rather than state, since a second press can come before a render.
  const hasContinued = useRef(false);

  const eventData = useUploadEventData(params);
  const report = useEffectEvent(() => analytics.trigger(EVENT_MAP.IMAGE_UPLOAD_SUCCESS, eventData));
  // Lists the parts that matter instead of eventData. A change in one of them, such as an AppId
  // that arrives later, sends the event again with the latest data.
  useEffect(() => report(), [eventData.AppId, params.analyticsData, params.source]);

  function goOn() {
    if (hasContinued.current) return;
    // Set before the callback, so neither a double press nor a callback that ends up here again
    // can navigate twice.
    hasContinued.current = true;
    params.onSuccessCallback?.();
    // Coming from CONSULT, this screen is replaced by the consult area, so going back from there
    // doesn't return to it. From elsewhere it goes back.
    if (params.from === 'CONSULT') navigation.dispatch(RouteActions.replace(SCREENS.ROOT, { screen: CONSULT_AREA }));
    else goBack();
  }
  useBackKey(goOn);

  return (
    <View style={styles.screen}>
      <Header brand={getCurrentBrand()} haveBackIcon onBackPress={goOn} />
      <View style={styles.message}>
        <OptimizedImage source={{ uri: checkMarkAssetUrl }} viewWidth="HALF" resizeMode="contain" style={styles.mark} />
        <Typography variant="heading-sm-bold" role="heading">
          {successText}
        </Typography>
        <Typography variant="body-base-light" style={styles.centred}>
          {imageSentText}
        </Typography>
      </View>
      <FilledButton label={continueCtaLabel} style={styles.button} onPress={goOn} />
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZE[2], padding: SIZE[3] },
    mark: { width: SIZE[12], height: SIZE[12] },
    centred: { textAlign: 'center' },
    button: { margin: SIZE[2] },
  });
