import { kebabCase } from 'es-toolkit';
import { useState } from 'react';

import { iconUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import { CartPricingSummaryItem } from '@/screens/cart/CartPricingSummaryItem';
import { UnlockRewards } from '@/screens/cart/rewards/UnlockRewards';
import { UpsellIncentivization } from '@/screens/cart/rewards/UpsellIncentivization';
import SimplePayModal from '@/screens/cart/SimplePayModal';
import { RechargeComponentList } from '@/shared/wallet/RechargeComponentList';
import { WalletInfoBanner } from '@/shared/wallet/WalletInfoBanner';

import { productImage } from '../../productImage';
import { Row } from '../../Row';
import type { IChapter } from '../../types';

const product = (title: string, actualPrice: number, discountedPrice?: number) => ({
  sku: title,
  title,
  image: productImage(`nutrition/${kebabCase(title)}`),
  pricing: { actualPrice, discountedPrice },
});
const PRODUCTS = [product('Rosemary Hair Growth Serum With Redensyl', 1699, 1549), product('Wooden Comb', 199)];

/** Its cart is worth what has been added here. */
function Milestone() {
  const [subTotal, setSubTotal] = useState(600.5);
  const [isApplied, setIsApplied] = useState(false);
  const reached = isApplied ? 'APPLIED' : 'UNLOCKED';
  const milestoneTier = {
    state: subTotal < 1500 ? 'LOCKED' : reached,
    discountText: 'Save <b>₹150</b> on orders from ₹1500',
    isIconLottie: true,
    value: 1500,
    progress: subTotal / 15,
    couponCodeData: { couponCode: 'MORE150', title: 'Save <b>₹150</b> more', subtitle: 'Once for each customer' },
  };
  return (
    <UpsellIncentivization
      key={subTotal}
      state={{ milestoneTier, pricing: { subTotal }, milestoneProducts: PRODUCTS, isPlusIcon: false }}
      actions={{
        onAddToCart: ({ product: { pricing } }) =>
          setSubTotal(subTotal + (pricing?.discountedPrice ?? pricing?.actualPrice ?? 0)),
        handleCouponDiscount: setIsApplied,
      }}
    />
  );
}

const Unlock = () => (
  <UnlockRewards
    title="Unlock your rewards"
    label="Log in to see what is waiting for you"
    actions={{ onButtonClick: () => toast('success', 'Pressed') }}
  />
);

const TOP_UPS = [
  { id: 1, amount: 500, primaryText: 'Add <b>₹500</b>', cashback: '₹25 bonus' },
  {
    id: 2,
    amount: 1000,
    primaryText: 'Add <b>₹1,000</b>',
    secondaryText: 'Get ₹1,100 in your wallet',
    cashback: '₹100 bonus',
    recommendedText: 'Most chosen',
    isSelected: true,
  },
];

const Wallet = () => (
  <>
    <RechargeComponentList state={{ heading: 'Top up your wallet', list: TOP_UPS }} />
    <WalletInfoBanner image={iconUrl('gift')} infoText="Your wallet can pay <b>₹250</b> of this order" />
  </>
);

const BillRows = () => (
  <>
    <CartPricingSummaryItem summaryItem={{ label: 'Item Total', value: 649 }} />
    <CartPricingSummaryItem summaryItem={{ label: 'Coupon', value: -64.9, backgroundColor: '#E7F3F1' }} />
  </>
);

function Instalments() {
  const [isActive, setIsActive] = useState(false);
  return (
    <Row>
      <Button size="md" variant="secondary" onPress={() => setIsActive(true)}>
        Show the instalments
      </Button>
      <SimplePayModal
        isActive={isActive}
        handleToggle={() => setIsActive(false)}
        canceledAmount="₹999"
        toPayText="₹333 now"
        transactions={[{ id: 1 }, { id: 2 }]}
        simplInstalmentAmount={333}
        data={{ dateLabel: 'Due on' }}
      />
    </Row>
  );
}

export const cartRewards: IChapter = {
  title: 'Rewards and wallet',
  samples: [
    { title: 'UpsellIncentivization', Component: Milestone },
    { title: 'UnlockRewards', Component: Unlock },
    { title: 'RechargeComponentList and WalletInfoBanner', Component: Wallet },
    { title: 'CartPricingSummaryItem', Component: BillRows },
    { title: 'SimplePayModal', Component: Instalments },
  ],
};
