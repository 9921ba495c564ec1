import { useState } from 'react';
import { View } from 'react-native';

import { iconUrl } from '@/config/origins';
import AppModal from '@/lumo/src/components/common/AppModal';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { dueDate } from '@/shared/payments/dueDate';

import { CalenderIcon } from './CalenderIcon';
import { generateStyles } from './SimplePayModal.styles';

export interface ISimplePayModalProps {
  isActive?: boolean;
  /** Asks to close it. */
  handleToggle?: () => void;
  payText?: string;
  canceledAmount?: string;
  toPayText?: string;
  subtitle?: string;
  crossIcon?: string;
  /** The instalments to come. Number 1 is due in a month, number 2 in two. */
  transactions?: readonly { id: number }[];
  simplInstalmentAmount: number | string;
  data?: { dateLabel?: string };
}

function Instalments({ transactions = [], simplInstalmentAmount, data }: ISimplePayModalProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const [today] = useState(() => new Date());
  return transactions.map(({ id }) => (
    <View key={id}>
      <View style={styles.instalment}>
        <CalenderIcon />
        <View>
          <Typography variant="body-base-regular" style={styles.strong}>{`₹ ${simplInstalmentAmount}`}</Typography>
          {(id === 1 || id === 2) && (
            <Typography variant="tag-regular" style={styles.faint}>
              {[data?.dateLabel, dueDate(today, id)].filter(Boolean).join(' ')}
            </Typography>
          )}
        </View>
      </View>
      {id === 1 && <View style={styles.connector} />}
    </View>
  ));
}

/** Explains an order that is paid in instalments. */
export function SimplePayModal(props: ISimplePayModalProps) {
  const { isActive, handleToggle, payText = 'Pay', canceledAmount, toPayText } = props;
  const { subtitle = 'Pay remaining amount', crossIcon = iconUrl('close') } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const titlePart = (text: string | undefined, style: (typeof styles)['strong' | 'struck']) =>
    !!text && (
      <Typography variant="heading-sm-bold" style={style}>
        {text}
      </Typography>
    );

  return (
    <AppModal
      visible={isActive}
      position="free"
      backdropColor="rgba(0, 0, 0, 0.5)"
      onBackButtonPress={handleToggle}
      onBackdropPress={handleToggle}
    >
      <View style={styles.card}>
        <View style={styles.titleRow}>
          <View style={styles.title}>
            {titlePart(payText, styles.strong)}
            {titlePart(canceledAmount, styles.struck)}
            {titlePart(toPayText, styles.strong)}
          </View>
          <CustomPressable accessibilityLabel="Close" hitSlop={10} onPress={() => handleToggle?.()}>
            <CloseIcon picture={crossIcon} size={styles.cross.width} />
          </CustomPressable>
        </View>
        <View style={styles.body}>
          {!!subtitle && (
            <Typography variant="heading-sm-regular" style={[styles.faint, styles.subtitle]}>
              {subtitle}
            </Typography>
          )}
          <Instalments {...props} />
        </View>
      </View>
    </AppModal>
  );
}
