import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { View } from 'react-native';

import { logError } from '@/core/errors/logError';
import { identifier, record } from '@/core/shape';
import Typography from '@/lumo/src/components/common/Typography';
import Avatar from '@/lumo/src/components/core/Avatar';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';

import { AppLayoutLocal } from '../../shell/AppLayoutLocal';
import type { Id } from '../../shell/data/consultation';
import { getExpertById } from '../../shell/data/experts';
import { getConfig, useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';
import { SO_STRINGS } from '../../shell/strings';
import { GO_BACK, useActionsWhileFocused } from '../../shell/useActions';
import { StateFrame } from './StateFrame';
import { generateStyles } from './states.styles';

function useConsultationDoctorRejected(doctorId: Id = '') {
  const { genericActionHandler, genericCtaHandler } = useActionsWhileFocused();
  const config = useDynamicConfigStore(getConfig)?.screenConfigs?.doctorRejected;
  const { data, isLoading, error } = useQuery({
    queryKey: ['so', 'declining-doctor', doctorId],
    queryFn: () => getExpertById(doctorId),
    enabled: doctorId !== '',
    gcTime: 0,
  });

  useEffect(() => {
    if (error) logError(error);
  }, [error]);

  return {
    config,
    isLoading,
    doctorData: data?.data.transformedDoctor,
    onCtaPress: () => (config?.cta ? genericCtaHandler(config.cta, 'DoctorRejected') : genericActionHandler(GO_BACK)),
  };
}

export function ConsultationDoctorRejected({ doctorId }: { doctorId?: Id }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SIZE } = useTheme().DLS;
  const { config, isLoading, doctorData, onCtaPress } = useConsultationDoctorRejected(doctorId);
  if (isLoading) return <StateFrame />;
  return (
    <StateFrame>
      {doctorData?.avatar && <Avatar image={doctorData.avatar} size={SIZE[16]} />}
      <Typography role="heading" variant="heading-sm-bold" style={styles.text}>
        {config?.title ?? SO_STRINGS.doctorIsNotAvailableAtTheMoment}
      </Typography>
      <Typography variant="cta-label-sm" style={styles.faintText}>
        {config?.subtitle ?? SO_STRINGS.weAreSorryForTheInconvenience}
      </Typography>
      <View style={styles.button}>
        <Button
          fullWidth
          textVariant="tag-bold"
          label={config?.ctaText ?? SO_STRINGS.chooseAnotherDoctor}
          onPress={onCtaPress}
        />
      </View>
    </StateFrame>
  );
}

export const routeParams = record({ doctorId: identifier });

/** For a booking that was refused, and so has no consultation. */
export const DoctorRejectedScreen = ({ route }: IScreenProps) => (
  <AppLayoutLocal hideHeader>
    <ConsultationDoctorRejected doctorId={routeParams(route.params)?.doctorId} />
  </AppLayoutLocal>
);
