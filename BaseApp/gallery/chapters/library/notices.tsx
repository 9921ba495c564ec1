/*
 * Samples of notices, banners and invitations, gathered into one chapter object of titled
 * components. Most entries are fixed elements that pass through a helper, which wraps them in a
 * common frame and turns them into a component. Samples that need state of their own, such as an
 * end time or an open flag, are separate components listed directly. Handlers mostly answer with a
 * success toast, so a press can be seen to arrive without leading anywhere.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import ImCountDown from '@/lumo/src/components/common/ImCountDown';
import KnowMoreBottomSheet from '@/lumo/src/components/common/KnowMoreBottomSheet';
import MessageComponent from '@/lumo/src/components/common/MessageComponent';
import NetworkToast from '@/lumo/src/components/common/NetworkToast';
import OnboardingScreens from '@/lumo/src/components/common/OnboardingScreens';
import { useTheme } from '@/lumo/src/theme';
import { ReferralBanner } from '@/screens/account/cards/ReferralBanner';
import { ZVSupport } from '@/screens/account/cards/ZVSupport';
import { LastConsultationBanner } from '@/screens/appointments/cards/LastConsultationBanner';
import { MiniInfoBanner } from '@/screens/appointments/cards/MiniInfoBanner';
import { SpeakToExpertCard } from '@/screens/appointments/cards/SpeakToExpertCard';

import type { IChapter } from '../../types';

/**
 * Builds the address of a picture by taking the one for 'logo' and swapping that word for another
 * path, so picture('icons/call') differs from the logo's address only there. String replace
 * changes just the first match, so the address must not contain 'logo' any earlier.
 */
const picture = (name: string) => imageUrl('logo').replace('logo', name);
/**
 * Returns a handler instead of showing the toast itself, so say('Call') can be written straight
 * into a prop without a toast appearing during render.
 */
const say = (text: string) => () => toast('success', text);

/**
 * The negative side margins widen the frame by SIZE[4] on both sides, which cancels a parent's
 * padding of that size. Without a height the frame grows with its content.
 */
function Stage({ height, children }: { height?: number; children: ReactNode }) {
  const { SIZE } = useTheme().DLS;
  return <View style={{ height, gap: SIZE[1], marginHorizontal: -SIZE[4] }}>{children}</View>;
}

/**
 * The sample element is created once, when the module loads, and the component returned here shows
 * that same element at every render. Hooks cannot be called in the arguments for that reason; a
 * sample that needs one has to be a component itself.
 */
const staged = (title: string, sample: ReactNode, height?: number) => ({
  title,
  Component: () => <Stage height={height}>{sample}</Stage>,
});

function CountDown() {
  // The initialiser runs on mount only, which fixes the end at 30 * 60,000 = 1,800,000 ms, or half
  // an hour, from then. Computed in the render body instead, the end would move forward with every
  // render.
  const [timestamp] = useState(() => Date.now() + 30 * 60_000);
  return <ImCountDown timestamp={timestamp} onFinishCountDown={say('Time is up')} />;
}

/**
 * Holds the open flag for the sheet: the button sets it, and the sheet's onBack clears it.
 */
function KnowMore() {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <Button onPress={() => setIsVisible(true)}>Know more</Button>
      <KnowMoreBottomSheet
        isVisible={isVisible}
        image={picture('icons/prescription')}
        title="Why a prescription?"
        description="Some of our products are medicines. A doctor first makes sure that they are right for you."
        actions={{ onBack: () => setIsVisible(false) }}
      />
    </>
  );
}

/**
 * A component rather than inline JSX because its background colour comes from the theme hook,
 * which can run only while rendering.
 */
function LastConsultation() {
  const { PRIMARY } = useTheme().DLS.COLOR;
  return (
    <LastConsultationBanner
      backgroundColor={PRIMARY[500]}
      image={picture('doctor')}
      title="Back to your consultation with Dr. Ananya Rao"
      onClick={say('Last consultation')}
    />
  );
}

export const notices: IChapter = {
  title: 'Notices and invitations',
  samples: [
    staged('NetworkToast', <NetworkToast />, 64),
    staged('NetworkToast, connected', <NetworkToast isConnected />, 40),
    staged(
      'MessageComponent',
      <>
        <MessageComponent
          message="Please read our $<P id={terms}>terms of use</P>$ before we go on."
          onPressLink={(id) => toast('success', id)}
        />
        <MessageComponent isUser message="I have read them." />
      </>,
    ),
    { title: 'ImCountDown', Component: CountDown },
    { title: 'KnowMoreBottomSheet', Component: KnowMore },
    staged('LastConsultationBanner', <LastConsultation />),
    staged(
      'MiniInfoBanner',
      <MiniInfoBanner
        displayImage
        image={picture('icons/arrived')}
        label="Your consultation is free"
        config={{ styleLabel: { labelColor: 'white' } }}
      />,
    ),
    staged(
      'ZVSupport',
      <ZVSupport
        support={{
          image: picture('icons/question'),
          title: 'Need help?',
          label: 'We are here from 9 to 9',
          callImage: picture('icons/call'),
          chatImage: picture('icons/chat'),
        }}
        onCallClick={say('Call')}
        onChatClick={say('Chat')}
      />,
    ),
    staged(
      'ReferralBanner',
      <ReferralBanner
        title="Refer a friend and "
        CTAText="earn ₹100"
        subtitle="With their first order"
        actions={{ onReferAFriend: say('Refer') }}
      />,
    ),
    {
      title: 'SpeakToExpertCard',
      // Not passed through the staged helper: the card gets a fixed width of 160 and no widening
      // margins.
      Component: () => (
        <View style={{ width: 160 }}>
          <SpeakToExpertCard
            image={picture('doctor')}
            tag="12 years"
            title="Dr. Ananya Rao"
            tagImage={picture('icons/arrived')}
            actions={{ speakToExpertCta: say('Consult') }}
          />
        </View>
      ),
    },
    staged(
      'OnboardingScreens',
      <OnboardingScreens
        logo={picture('logo')}
        carousalData={[
          { url: picture('doctor'), title: 'Ask a doctor', subtitle: 'Free, and in your language' },
          { url: picture('sample-product'), title: 'Get your plan', subtitle: 'Made for you, sent to your door' },
        ]}
        onFinishOnboarding={say('Begin')}
        onSkipButtonClick={say('Skip')}
      />,
    ),
  ],
};
