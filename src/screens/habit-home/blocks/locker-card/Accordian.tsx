import { Fragment, useState } from 'react';
import { View } from 'react-native';

import type { Shaped } from '@/core/shape';
import DividerSection from '@/lumo/src/components/common/DividerSection';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { sizeStep, useTheme } from '@/lumo/src/theme';
import { transitionAnimation } from '@/lumo/src/utils/transitionAnimation';

import { ListItem } from './ListItem';
import type { lockerGroup } from './shapes';
import { generateStyles } from './styles';

type Group = Shaped<typeof lockerGroup>;

function RenderData({ data }: Pick<Group, 'data'>) {
  const styles = useThemedStyleSheet(generateStyles);
  if (data.length === 0) return null;
  return (
    <View>
      {data.map((row, index) => (
        <Fragment key={`${index}-${row.id}`}>
          {index > 0 && <DividerSection config={{ divider: styles.rowDivider }} />}
          <ListItem {...row} />
        </Fragment>
      ))}
    </View>
  );
}

/** Rows under a header that hides and shows them. It starts open. */
export function Accordian({ header, data }: Group) {
  const styles = useThemedStyleSheet(generateStyles);
  const [isOpen, setIsOpen] = useState(true);

  function toggle(): void {
    transitionAnimation();
    setIsOpen(!isOpen);
  }
  return (
    <View style={styles.group}>
      {header && <ListItem {...header} isDisplayContent={isOpen} actions={{ setIsDisplayContent: toggle }} />}
      {isOpen && <RenderData data={data} />}
    </View>
  );
}

export function ListAccordian({
  data,
  stylesConfig,
}: {
  data: readonly Group[];
  stylesConfig?: { marginTop?: number };
}) {
  const theme = useTheme();
  const styles = useThemedStyleSheet(generateStyles);
  if (data.length === 0) return null;
  return (
    <View style={[styles.groups, { marginTop: sizeStep(theme, stylesConfig?.marginTop, 0) }]}>
      {data.map((group, index) => (
        <Accordian key={`${index}-${group.id}`} {...group} />
      ))}
    </View>
  );
}
