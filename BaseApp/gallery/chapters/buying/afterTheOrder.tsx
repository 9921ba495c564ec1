import { useState } from 'react';

import { iconUrl, imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import { useTheme } from '@/lumo/src/theme';
import { DeleteUserAccount } from '@/screens/account/cards/DeleteUserAccount';
import { HelpCard } from '@/screens/account/cards/feedback/HelpCard';
import { UserExperience } from '@/screens/account/cards/feedback/UserExperience';
import { OrderConfirmScreen } from '@/screens/account/cards/order/OrderConfirmScreen';
import { OrderSummaryCard } from '@/screens/account/cards/order/OrderSummaryCard';
import { OrderTestCard } from '@/screens/account/cards/order/OrderTestCard';
import { ThankYouImage } from '@/screens/account/cards/order/ThankYouImage';
import { ReferAndEarnCard } from '@/screens/account/cards/referral/ReferAndEarnCard';
import { ReferralModal } from '@/screens/account/cards/referral/ReferralModal';

import { productImage } from '../../productImage';
import type { IChapter } from '../../types';

const tell = (what: string | number) => toast('success', `Pressed: ${what}`);

function Ratings() {
  const { ERROR, PRIMARY, SUCCESS, WARNING } = useTheme().DLS.COLOR;
  const ratings = [
    { id: 'Bad', color: ERROR[500], image: imageUrl('close-red') },
    { id: 'Okay', color: WARNING[500], image: imageUrl('warning') },
    { id: 'Good', color: SUCCESS[500], image: iconUrl('arrived') },
    { id: 'Great', color: PRIMARY[500], image: iconUrl('gift') },
  ];
  return <UserExperience title="How was your experience?" ratings={ratings} actions={{ onRatingClick: tell }} />;
}

function Referral({ label, referCode }: { label: string; referCode?: string }) {
  const [openings, setOpenings] = useState(0);
  return (
    <>
      <Button size="md" variant="secondary" onPress={() => setOpenings(openings + 1)}>
        {label}
      </Button>
      {openings > 0 && (
        <ReferralModal key={openings} referCode={referCode} actions={{ onInviteNow: () => tell('Invite') }} />
      )}
    </>
  );
}

const TEST = {
  id: 'vitamins',
  title: 'Know your vitamin levels',
  doctorImage: imageUrl('doctor'),
  actions: { onOrderATestNow: tell },
};
const BANNER = { image: productImage('nutrition/daily-gummies') };
const back = () => tell('Back');

export const afterTheOrder: IChapter = {
  title: 'After the order',
  samples: [
    {
      title: 'OrderConfirmScreen',
      Component: () => <OrderConfirmScreen orderStatus="Order Confirmed" orderNumber="204817" />,
    },
    {
      title: 'OrderSummaryCard',
      Component: () => (
        <OrderSummaryCard
          orderNo="204817"
          orderSummary={{ ...BANNER, title: 'Your order', items: 3, amount: '₹1,297', buttonCta: 'Details' }}
          onClick={tell}
        />
      ),
    },
    {
      title: 'OrderTestCard',
      Component: () => (
        <>
          <OrderTestCard {...TEST} />
          <OrderTestCard {...TEST} subtext="A sample is collected at your home." ctaButtonText="Book a test" />
        </>
      ),
    },
    { title: 'UserExperience', Component: Ratings },
    { title: 'HelpCard', Component: () => <HelpCard actions={{ onContactSupportClick: tell }} /> },
    {
      title: 'ReferAndEarnCard',
      Component: () => (
        <ReferAndEarnCard
          id="referral"
          image={iconUrl('gift')}
          referralText="Use Referral Code: "
          referralCode="MEERA100"
          howItWorks={['Share your code with a friend.', 'They save on their first order.', 'You get ₹100.']}
          actions={{ onButtonClick: tell }}
        />
      ),
    },
    {
      title: 'ReferralModal',
      Component: () => (
        <>
          <Referral label="With a code" referCode="MEERA100" />
          <Referral label="Without a code" />
        </>
      ),
    },
    { title: 'DeleteUserAccount', Component: () => <DeleteUserAccount onDeleteAccount={() => tell('Delete')} /> },
    {
      title: 'ThankYouImage',
      Component: () => (
        <>
          <ThankYouImage screen="thankyou" banner={{ image: iconUrl('arrived') }} navigation={back} />
          <ThankYouImage screen="order" banner={BANNER} navigation={back} />
          <ThankYouImage screen="postorder" banner={BANNER} navigation={back} />
        </>
      ),
    },
  ],
};
