/*
 * Shows the confirmed-appointment card and the progress bars as gallery samples. The appointment
 * sample keeps one flag that turns on the card's loader after a cancel press, and renders a
 * second, sparser card from the same details. The bars take their colours and spacing from the
 * theme and differ in type, value and decoration.
 */
import { useState } from 'react';

import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import ProgressAnimation from '@/lumo/src/components/common/ProgressAnimation';
import { useTheme } from '@/lumo/src/theme';
import { ConfirmAppointmentCard } from '@/shared/appointments/ConfirmAppointmentCard';

import { productImage } from '../../productImage';
import type { IChapter } from '../../types';

/**
 * Derives an icon address from the logo's by swapping the name and keeping the folder and
 * extension: a path ending in 'logo.png' would end in 'icons/gift.png'. A string pattern replaces
 * just the first match, so 'logo' must not occur earlier in the address.
 */
const icon = (name: string) => imageUrl('logo').replace('logo', `icons/${name}`);
const say = (what: string) => () => toast('success', what);

function Appointments() {
  const [isBeingCancelled, setIsBeingCancelled] = useState(false);
  const actions = {
    handleUploadImagePress: say('Photos'),
    handleRescheduleAppointment: say('Another time'),
    // Nothing here sets the flag back, so the loader stays on until the sample is mounted afresh.
    handleCancelAppointment: () => setIsBeingCancelled(true),
  };
  // The second card gets a copy of this object with a source added, and no cta, header or loader
  // flag, which shows the card with its optional parts left out.
  const details = {
    appointmentReference: 'Hair consultation',
    appointmentTime: '5:30 PM to 5:45 PM',
    appointmentDate: 'Monday, 28 December',
    edit: true,
  };
  return (
    <>
      <ConfirmAppointmentCard
        state={{
          details,
          cta: {
            text: 'Upload photos',
            warningText: 'Your doctor needs three photos of your scalp before the call.',
            showAudioCallIcon: true,
          },
          header: { title: 'You are booked', subtitle: 'Dr. Ananya Rao will call you' },
          showLoader: isBeingCancelled,
        }}
        actions={actions}
      />
      <ConfirmAppointmentCard state={{ details: { ...details, source: 'O' } }} actions={actions} />
    </>
  );
}

/**
 * Three bars cover a static value with a label, a gradient with an image and icon, and a full
 * milestone bar at 100.
 */
function Bars() {
  const { COLOR, SIZE } = useTheme().DLS;
  // Shared by the first two bars; the milestone bar builds its own config, since it also sets the
  // height of the track behind it.
  const config = { progressBarContainer: { marginTop: SIZE[5] } };
  return (
    <>
      <ProgressAnimation
        type="static"
        value={62}
        barColor={COLOR.SUCCESS[500]}
        textOnIcon="<b>62%</b>"
        config={config}
      />
      <ProgressAnimation
        type="gradient"
        value={40}
        image={productImage('nutrition/onion-hair-oil')}
        icon={icon('arrived')}
        config={config}
      />
      <ProgressAnimation
        type="static"
        value={100}
        isForTreatmentMilestones
        iconPositionOffset={4}
        barColor={COLOR.PRIMARY[500]}
        textOnIcon="Month 6"
        icon={icon('gift')}
        config={{ progressBarContainer: { marginTop: SIZE[7] }, backOfBar: { height: SIZE[0.25] } }}
      />
    </>
  );
}

export const care: IChapter = {
  title: 'Care',
  samples: [
    { title: 'ConfirmAppointmentCard', Component: Appointments },
    { title: 'ProgressAnimation', Component: Bars },
  ],
};
