/*
 * Shows a centred card with the full amount struck through, a third of it as the instalment, and a
 * row for each transaction the back end sent. The texts and rows come from `data`, read through
 * `payInThreeTexts`, while the amounts are worked out here from `totalAmount` and the dates from
 * today's date. It holds no state: `showModal` decides whether it is visible, and the back button,
 * the backdrop and the cross all call the same toggle.
 */
import { noop } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { address, flag, list, number, record, text } from '@/core/shape';
import AppModal from '@/lumo/src/components/common/AppModal';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { dueDate } from '@/shared/payments/dueDate';

import { Chevron } from './Chevron';

/**
 * The shape of the back end's data. A row's `id` does more than serve as its key: the value 1
 * marks the first instalment.
 */
export const payInThreeTexts = record({
  text,
  /** After the instalment. */
  subtext: text,
  subtitle: text,
  isShowCrossIcon: flag,
  crossIcon: address,
  transactions: list(record({ id: number, label: text })),
});

export interface ISimplePayModalProps {
  /**
   * May be a number or a numeric string such as "500"; the struck-through total prints it just as
   * it was passed.
   */
  totalAmount?: number | string;
  showModal?: boolean;
  /** As the back end sent it with the method: see `payInThreeTexts`. */
  data?: unknown;
  actions?: { handleSimplModalToggle?: () => void };
}

/** Explains how an amount is split in three. The method's row pays it. */
export function SimplePayModal({ totalAmount, showModal = false, data, actions }: ISimplePayModalProps) {
  // `text` is renamed because that name is already taken by the shape reader. The cross is shown
  // unless the data says false, and without transactions the card has no rows.
  const {
    text: title,
    subtext,
    subtitle,
    isShowCrossIcon = true,
    crossIcon = imageUrl('close'),
    transactions = [],
  } = payInThreeTexts(data) ?? {};
  const { handleSimplModalToggle: close = noop } = actions ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  // A missing amount counts as 0, which hides the struck-through total but not the instalments.
  const total = number(totalAmount) ?? 0;
  // Rounds in hundredths: 1000 becomes 33333.33, then 33333, then ₹333.33. Trailing zeros are not
  // filled in, so 100.5 gives ₹33.5.
  const instalment = `₹${Math.round((total * 100) / 3) / 100}`;
  // True as long as every row up to this one has the id 1, so ids 1, 2 and none give true, false,
  // false. It decides both the line drawn under the mark and whether the date lies one month ahead
  // or two.
  const isFirst = (index: number) => transactions.slice(0, index + 1).every(({ id }) => id === 1);

  return (
    <AppModal
      visible={showModal}
      position="center"
      backdropColor="rgba(0, 0, 0, 0.5)"
      onBackButtonPress={close}
      onBackdropPress={close}
    >
      <View style={styles.card}>
        <View style={styles.head}>
          <View style={styles.title}>
            {!!title && <Typography variant="subheading-bold">{title}</Typography>}
            {total !== 0 && (
              <Typography variant="subheading-regular" color={TEXT.SECONDARY_TEXT} style={styles.struck}>
                {totalAmount}
              </Typography>
            )}
            {!!subtext && <Typography variant="subheading-bold">{`${instalment} ${subtext}`}</Typography>}
          </View>
          {isShowCrossIcon && (
            <CustomPressable accessibilityLabel="Close" hitSlop={12} onPress={() => close()}>
              <CloseIcon picture={crossIcon} size={styles.cross.width} />
            </CustomPressable>
          )}
        </View>
        {!!subtitle && (
          <Typography variant="body-base-regular" color={TEXT.SECONDARY_TEXT}>
            {subtitle}
          </Typography>
        )}
        <View>
          {transactions.map(({ id, label }, index) => (
            <View key={id ?? `place-${index}`} style={styles.instalment}>
              <View style={styles.mark}>
                <Chevron color={PRIMARY[500]} />
                {isFirst(index) && <View style={styles.line} />}
              </View>
              <View style={styles.texts}>
                <Typography variant="body-base-bold">{instalment}</Typography>
                {!!label && (
                  <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
                    {`${label} ${dueDate(new Date(), isFirst(index) ? 1 : 2)}`}
                  </Typography>
                )}
              </View>
            </View>
          ))}
        </View>
      </View>
    </AppModal>
  );
}

/**
 * The card takes 92% of the window's width up to a fixed limit: a window of 400 gives 368 unless
 * `SIZE[52]` is smaller. `cross` is no style of a view here; the close icon reads its width as a
 * size.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    card: {
      width: Math.min(DIMENSION.window.width * 0.92, SIZE[52]),
      gap: SIZE[1.5],
      padding: SIZE[2],
      paddingBottom: SIZE[0.5],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    head: { flexDirection: 'row', alignItems: 'flex-start', gap: SIZE[1] },
    title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: SIZE[0.75] },
    struck: { textDecorationLine: 'line-through' },
    cross: { width: SIZE[3], height: SIZE[3] },
    instalment: { flexDirection: 'row', gap: SIZE[1.5] },
    mark: { alignItems: 'center' },
    line: { flex: 1, width: STROKE[2], marginVertical: SIZE[0.5], backgroundColor: COLOR.DIVIDERS.DARK },
    texts: { flex: 1, paddingBottom: SIZE[2] },
  });
