import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import Typography, { type ITypographyProps } from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IRechargeOption } from '@/stores/wallet';

import { RechargeComponent } from './RechargeComponent';

export interface IRechargeListHandle {
  /** Leaves only the option of this amount chosen, if there is one, and reports nothing. */
  unSelectAll: (amount: number | string) => void;
}

interface IRechargeComponentListProps {
  ref?: Ref<IRechargeListHandle>;
  state: {
    /** A new list brings its own choice, so it must stay the same list between renders. */
    list?: readonly IRechargeOption[];
    heading?: string;
    headingVariant?: ITypographyProps['variant'];
    /** The amount that the page was opened with. While there is one, a new list isn't taken. */
    rechargeAmount?: string;
  };
  actions?: { onItemSelected?: (option: IRechargeOption) => void };
}

const NO_OPTIONS: readonly IRechargeOption[] = [];

/** Amounts to put into the wallet, of which the customer picks one. */
export function RechargeComponentList({ ref, state, actions }: IRechargeComponentListProps) {
  const { list = NO_OPTIONS, heading, headingVariant = 'body-base-bold', rechargeAmount = '' } = state;
  const styles = useThemedStyleSheet(getStyles);
  const [options, setOptions] = useState(list);
  const [given, setGiven] = useState({ list, rechargeAmount });
  if (given.list !== list || given.rechargeAmount !== rechargeAmount) {
    setGiven({ list, rechargeAmount });
    if (!rechargeAmount) setOptions(list);
  }

  const choose = (isChosen: (option: IRechargeOption) => boolean) =>
    setOptions((shown) => shown.map((option) => ({ ...option, isSelected: isChosen(option) })));

  useImperativeHandle(ref, () => ({ unSelectAll: (typed) => choose(({ amount }) => amount === Number(typed)) }));

  function onItemSelected(pressedId: IRechargeOption['id']): void {
    const isPressed = ({ id }: IRechargeOption) => id === pressedId;
    choose(isPressed);
    for (const option of options.filter(isPressed)) actions?.onItemSelected?.({ ...option, isSelected: true });
  }

  if (options.length === 0) return null;
  return (
    <View style={styles.list}>
      {!!heading && (
        <Typography variant={headingVariant} accessible testID="rechargeSectionHeader" style={styles.heading}>
          {heading}
        </Typography>
      )}
      {options.map((data, index) => (
        <RechargeComponent key={index} state={{ data }} actions={{ onItemSelected }} />
      ))}
    </View>
  );
}

const getStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ list: { paddingHorizontal: SIZE[2] }, heading: { marginBottom: SIZE[1.5] } });
