/*
 * Shows the offer for a consultation on a sheet, as a choice of prices or as a wallet section.
 * Route parameters are read into booking parameters, the hook fetches the offer for them, and the
 * sections get the hook's data and handlers. Until there is an offer the sheet shows a loading
 * state, and its close button works all the same.
 */
import { ScrollView, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import EmptyLoading from '@/lumo/src/components/core/EmptyLoading';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { IScreenProps } from '@/navigation/routeTable';

import { AppLayoutLocal } from '../../shell/AppLayoutLocal';
import { CloseButton, ScreenSheet } from '../../shell/ScreenSheet';
import { type IBookingParams, readBookingParams } from '../bookingParams';
import { DoctorCard } from './DoctorCard';
import { PriceOptions } from './PriceOptions';
import { generateStyles } from './StartConsultation.styles';
import { useStartConsultation } from './useStartConsultation';
import { WalletOptions } from './WalletOptions';

function StartConsultation({ params }: { params: IBookingParams }) {
  const styles = useThemedStyleSheet(generateStyles);
  // Both sections get the same `onCtaPress`; the hook works out which action it stands for.
  const { startConsultationData, selectedPriceOption, popularAnim, onSelectOption, onCtaPress, onBack } =
    useStartConsultation(params);
  // The empty object allows destructuring before the offer is there. Each field is then undefined.
  const { type, header, doctor, priceOptions, walletOptions } = startConsultationData ?? {};
  // Any type other than `priceOptions` falls to the wallet section, provided the offer has one.
  // The heading role is left off while there is no header, so that no empty heading is announced.
  return (
    <ScreenSheet>
      <View style={styles.header}>
        <Typography role={header ? 'heading' : undefined} variant="subheading-bold" style={styles.rest}>
          {header}
        </Typography>
        <CloseButton onPress={onBack} />
      </View>
      {startConsultationData ? (
        <ScrollView contentContainerStyle={styles.content}>
          {doctor && <DoctorCard {...doctor} />}
          {type === 'priceOptions' && priceOptions && (
            <PriceOptions
              header={priceOptions.header}
              priceOptions={priceOptions.options}
              selectedOption={selectedPriceOption}
              popularAnim={popularAnim}
              helpText={priceOptions.helperSection?.text}
              helpIcon={priceOptions.helperSection?.icon}
              onSelectOption={onSelectOption}
              onCtaPress={onCtaPress}
            />
          )}
          {type !== 'priceOptions' && walletOptions && <WalletOptions {...walletOptions} onCtaPress={onCtaPress} />}
        </ScrollView>
      ) : (
        <EmptyLoading />
      )}
    </ScreenSheet>
  );
}

/**
 * A new doctor or patient changes the key, which discards the offer, the selection and the press
 * guard together. A change of `source` alone keeps them.
 */
export function StartConsultationScreen({ route }: IScreenProps) {
  const params = readBookingParams(route.params);
  return (
    <AppLayoutLocal isTransparent>
      {/* An offer's button books for the patient it was made for, so none may outlive them. */}
      <StartConsultation key={`${params.doctorId}/${params.patientId}`} params={params} />
    </AppLayoutLocal>
  );
}
