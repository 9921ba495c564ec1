import { useState } from 'react';
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { ShowList } from '@/shared/habits/ShowList';

import type { IHabitAccordionTasksProgressProps } from './shape';
import { generateStyles } from './styles';

type IFoldedRows = Pick<IHabitAccordionTasksProgressProps, 'list' | 'config'>;

export interface IShowMoreTaskProps extends IFoldedRows {
  text?: string;
  actions?: { setListVisible?: (isOpen: boolean) => void };
}

/** A line that opens rows above itself, and closes them again. */
export function ShowMoreTask({ text, list, config, actions }: IShowMoreTaskProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const [isOpen, setIsOpen] = useState(false);

  function toggle(): void {
    setIsOpen(!isOpen);
    actions?.setListVisible?.(!isOpen);
  }

  return (
    <View style={config?.outerContainerStyles}>
      <View style={config?.innerContainerStyles}>{isOpen && <ShowList list={list} config={config} />}</View>
      <CustomPressable aria-expanded={isOpen} hitSlop={12} style={styles.toggle} onPress={toggle}>
        <Typography variant="body-base-bold" style={[styles.toggleText, config?.pressableStyles]}>
          {text}
        </Typography>
      </CustomPressable>
    </View>
  );
}

/** The rows that a block has folded away, behind a line that counts them. */
export function HabitAccordionTasksProgressList({ list = [], config }: IFoldedRows) {
  const [listVisible, setListVisible] = useState(false);
  const text = listVisible ? `- ${list.length} Less` : `+ ${list.length} More`;
  return <ShowMoreTask text={text} list={list} config={config} actions={{ setListVisible }} />;
}
