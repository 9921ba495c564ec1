/*
 * Shows the split of the order in a bottom sheet, and under it the same kind of section list as on
 * the page. The list gets the page's props with partialCodFlow set and one action replaced, so
 * that paying also closes the sheet. Whether it is open is the parent's state, changed through
 * onClose.
 */
import { round } from 'es-toolkit';
import { ScrollView } from 'react-native';

import { iconUrl } from '@/config/origins';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { PayOptions } from '@/shared/payments/engine';
import type { IPaymentInfo } from '@/stores/cart';

import type { IPageSection } from './pageSections';
import { PartialCodBanner } from './PartialCodBanner';
import { SectionList } from './SectionList';
import { generateStyles } from './sections.styles';
import type { IListProps } from './types';

interface IPartialCodSheetProps {
  isOpen: boolean;
  onClose: () => void;
  sections: readonly IPageSection[];
  /** The cart's entry for partial cash on delivery. */
  split?: IPaymentInfo[string];
  page: IListProps;
}

/** The ways to pay the part that is due ahead of a cash on delivery. */
export function PartialCodSheet({ isOpen, onClose, sections, split = {}, page }: IPartialCodSheetProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Without an entry from the cart, the total is the page's amount. If that is missing too, Number
  // gives NaN, and the banner draws nothing.
  const { totalAmount = Number(page.amount), partialAmount = 0 } = split;

  // Closes before paying, so that the sheet isn't left open over what the payment brings up.
  function handleOnPay(options: PayOptions) {
    onClose();
    page.actions.handleOnPay(options);
  }

  // The rest is rounded to two decimals because subtraction leaves binary fractions behind: 0.3 -
  // 0.1 gives 0.19999999999999998, which becomes 0.2.
  return (
    <BaseBottomSheet
      visible={isOpen}
      crossIcon={iconUrl('close')}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
    >
      <ScrollView testID="partialCodSheet" contentContainerStyle={styles.sheet}>
        <Typography variant="subheading-bold" role="heading" style={styles.sheetHeading}>
          Pay a part now, the rest on delivery
        </Typography>
        <PartialCodBanner
          state={{
            title: 'Order total',
            totalAmount,
            upiPayText: 'Pay now by UPI',
            partialAmount,
            remainText: 'Pay on delivery',
            remainingAmount: round(totalAmount - partialAmount, 2),
          }}
        />
        <SectionList {...page} partialCodFlow sections={sections} actions={{ ...page.actions, handleOnPay }} />
      </ScrollView>
    </BaseBottomSheet>
  );
}
