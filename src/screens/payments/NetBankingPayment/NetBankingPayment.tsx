/*
 * Lets the customer pay by net banking with one press on a bank. Featured banks come with the
 * route's params, the full list from the gateway, and the search narrows only the latter. Both
 * kinds of entry end in `choose`, which adds the bank to the payment from the params and passes it
 * to `handOver`. There is no separate pay button, so picking a bank is already the order to pay.
 */
import { useState } from 'react';
import { TextInput, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { address, filledText, list, needed, openRecord, record, type Shaped, text } from '@/core/shape';
import Chevron from '@/lumo/src/components/common/Chevron';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';

import { FormPage } from '../hand-over/FormPage';
import { payActions, paymentData } from '../hand-over/payParams';
import { useHandOver } from '../hand-over/useHandOver';
import { generateStyles } from './NetBankingPayment.styles';
import { type BankOption, useSupportedBanks } from './useSupportedBanks';

/**
 * A featured bank carries its text in `name`, whereas one from the gateway carries it in `label`;
 * `value` is common to both.
 */
const featuredBank = openRecord({ name: needed(filledText), icon: address, value: needed(filledText) });
type FeaturedBank = Shaped<typeof featuredBank>;

/**
 * The shape that the route's params are put through before the screen reads them. Headings, icon
 * and banks may be missing, as the screen has a fallback for each.
 */
export const params = record({
  paymentData,
  featuredBanks: list(featuredBank),
  searchIcon: address,
  featureBankHeading: text,
  allBankHeading: text,
  noResultHeading: text,
  noResultCallout: text,
  actions: payActions,
});

/** The customer picks the bank whose net banking pays. */
export function NetBankingPayment({ route }: IScreenProps) {
  // If the params as a whole don't pass, the empty object takes their place and the defaults below
  // fill in. `payment` and `actions` have no default, hence the optional access wherever they are
  // read.
  const {
    paymentData: payment,
    featuredBanks = [],
    searchIcon = imageUrl('magnifier'),
    featureBankHeading = 'Popular banks',
    allBankHeading = 'All banks',
    noResultHeading = 'No results found',
    noResultCallout = 'Oops! We can’t find the bank you’re looking for',
    actions,
  } = params(route.params) ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  // `isBusy` marks tiles and rows alike as busy, since both start the same hand-over.
  const { isBusy, handOver } = useHandOver(actions?.handleOnPay, payment?.paymentType);
  const [search, setSearch] = useState('');
  // Matches any part of the label, whatever its case: "ban" finds "City Bank". An empty search is
  // part of every label and so keeps the full list. The list is also empty until the gateway has
  // answered, which is why the "no results" text further down asks for a search that isn't empty.
  const banks = useSupportedBanks().filter(({ label }) => label.toLowerCase().includes(search.toLowerCase()));

  // The bank's text is passed separately because the two kinds of bank keep it under different
  // names.
  function choose(selectedBank: FeaturedBank | BankOption, paymentSubType: string): void {
    // A new object, so the route's params stay unchanged. `paymentSubType` comes last and replaces
    // one that was already there.
    const paymentInfo = { ...payment?.paymentInfo, paymentSubType };
    // The chosen bank and the extended `paymentInfo` follow the spread, so they win over fields of
    // the same name in the payment.
    handOver({ ...payment, selectedBank, paymentInfo });
  }

  return (
    <FormPage>
      <View style={styles.search}>
        <OptimizedImage source={{ uri: searchIcon }} viewWidth="SMALL" style={styles.searchIcon} />
        <TextInput
          accessibilityLabel="Search by bank name"
          allowFontScaling={false}
          autoCorrect={false}
          placeholder="Search by bank name"
          placeholderTextColor={TEXT.SECONDARY_TEXT}
          value={search}
          style={styles.input}
          onChangeText={setSearch}
        />
      </View>

      <Typography variant="subheading-bold" role="heading">
        {featureBankHeading}
      </Typography>
      <View style={styles.tiles}>
        {featuredBanks.map((bank) => (
          <CustomPressable
            key={bank.value}
            aria-busy={isBusy}
            style={styles.tile}
            onPress={() => choose(bank, bank.name)}
          >
            <View style={styles.square}>
              <OptimizedImage
                testID={`${bank.name} Icon`}
                source={{ uri: bank.icon }}
                viewWidth="SMALL"
                resizeMode="contain"
                style={styles.bankIcon}
              />
            </View>
            <Typography testID={bank.name} variant="tag-regular" color={TEXT.SECONDARY_TEXT} style={styles.centred}>
              {bank.name}
            </Typography>
          </CustomPressable>
        ))}
      </View>
      <View style={styles.divider} />

      <View>
        <Typography variant="subheading-bold" role="heading">
          {allBankHeading}
        </Typography>
        {banks.map((bank) => (
          <CustomPressable
            key={bank.value}
            aria-busy={isBusy}
            style={styles.row}
            onPress={() => choose(bank, bank.label)}
          >
            <Typography
              testID={bank.label}
              variant="body-base-regular"
              color={TEXT.SECONDARY_TEXT}
              style={styles.label}
            >
              {bank.label}
            </Typography>
            <View style={styles.toTheRight}>
              <Chevron color={NEUTRALS.BLACK} strokeWidth={1.5} />
            </View>
          </CustomPressable>
        ))}
      </View>
      {search !== '' && banks.length === 0 && (
        <View>
          <Typography variant="subheading-bold" style={styles.centred}>
            {noResultHeading}
          </Typography>
          <Typography variant="body-base-regular" color={TEXT.SECONDARY_TEXT} style={styles.centred}>
            {noResultCallout}
          </Typography>
        </View>
      )}
    </FormPage>
  );
}
