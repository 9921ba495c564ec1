/*
 * Shows a bottom sheet with a row per pack and hands the picked pack to one of the caller's buy
 * callbacks. The choice is kept as a position in items, so a row only reports a press and the pack
 * is looked up again at each render. Confirming closes the sheet first and then buys, by one-click
 * checkout where that is active. The cart is asked about twice: the isCartUpdating prop settles
 * what is drawn, and isCartChanging is asked at the moment of the press.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { isCartChanging } from '@/stores/cart';
import type { IBaseProduct } from '@/utils/product';

import { PackRow } from './PackRow';
import type { IBuyNowOptions, IPack } from './shape';

type BuyPack = (pack: IPack, product?: IBaseProduct) => void;

interface IPackCardAccordionProps extends IBuyNowOptions {
  isVisible?: boolean;
  closePackCardBS?: () => void;
  modalSubtitle?: string;
  product?: IBaseProduct;
  /** Whichever product it is about. */
  isCartUpdating?: boolean;
  onUpdateUpsellProduct?: BuyPack;
  isOneClickCheckoutActive?: boolean;
  handleOneClickCheckout?: BuyPack;
}

/** A pack without a name isn't listed, and nobody is to buy it unseen. */
const firstListed = (packs: readonly IPack[]) => packs.findIndex(({ name }) => name);

/** The sheet in which the customer picks which pack of a product to buy. */
export function PackCardAccordion({
  isVisible,
  closePackCardBS = noop,
  items = [],
  modalTitle,
  modalSubtitle,
  product,
  isCartUpdating = false,
  onUpdateUpsellProduct,
  buttonCTA,
  isOneClickCheckoutActive,
  handleOneClickCheckout,
}: IPackCardAccordionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  // The function runs at mount only, so when items change later it is the position that stays, not
  // the pack. Names '', 'Twin', 'Trio' start it at 1; with no named pack, or no packs, it is -1.
  const [chosen, setChosen] = useState(() => firstListed(items));
  // Undefined at position -1 or past the end of the list; confirm then closes the sheet and buys
  // nothing.
  const pack = items[chosen];
  // An empty buttonCTA counts as missing too. The same test below adds the Cancel button, so a
  // label from outside leaves a single button.
  const confirmLabel = buttonCTA || 'Save';

  function confirm() {
    // The prop is only as fresh as the last render, so the store is asked again here. On this
    // early return the sheet stays open.
    if (isCartChanging()) return;
    closePackCardBS();
    // Either callback may be missing, in which case the press only closes the sheet.
    const buy = isOneClickCheckoutActive ? handleOneClickCheckout : onUpdateUpsellProduct;
    if (pack) buy?.(pack, product);
  }

  return (
    <BaseBottomSheet visible={isVisible} onBackButtonPress={closePackCardBS} onBackdropPress={closePackCardBS}>
      <View style={styles.head}>
        <Typography variant="heading-sm-bold" accessibilityRole="header">
          {modalTitle}
        </Typography>
        {!!modalSubtitle && <Typography variant="body-base-regular">{modalSubtitle}</Typography>}
      </View>
      <ScrollView accessibilityRole="radiogroup" contentContainerStyle={styles.packs}>
        {items.map((pack, place) => (
          <PackRow key={pack.id || place} pack={pack} isChosen={place === chosen} onChoose={() => setChosen(place)} />
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        {!buttonCTA && (
          <CustomPressable style={[styles.button, styles.cancel]} onPress={() => closePackCardBS()}>
            <Typography variant="cta-label-lg" color={TEXT.BRAND_TEXT}>
              Cancel
            </Typography>
          </CustomPressable>
        )}
        <CustomPressable
          accessibilityLabel={confirmLabel}
          disabled={isCartUpdating}
          style={styles.button}
          onPress={confirm}
        >
          {isCartUpdating ? (
            <ActivityIndicator color={NEUTRALS.WHITE} />
          ) : (
            <Typography variant="cta-label-lg" color={NEUTRALS.WHITE}>
              {confirmLabel}
            </Typography>
          )}
        </CustomPressable>
      </View>
    </BaseBottomSheet>
  );
}

/**
 * In the style array cancel has to come after button, as it replaces the background set there.
 * With flex 1 two buttons share the row equally, and one alone fills it.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    head: { gap: SIZE[0.5], paddingHorizontal: SIZE[2], paddingTop: SIZE[2], paddingBottom: SIZE[1] },
    packs: { paddingHorizontal: SIZE[2] },
    buttons: { flexDirection: 'row', gap: SIZE[1], padding: SIZE[2] },
    button: {
      flex: 1,
      height: SIZE[7],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.PRIMARY[500],
    },
    cancel: { backgroundColor: COLOR.CATEGORY('hair')[200] },
  });
