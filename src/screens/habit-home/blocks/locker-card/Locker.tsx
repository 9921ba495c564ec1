import { View } from 'react-native';

import DividerSection from '@/lumo/src/components/common/DividerSection';
import ImageContainerV2 from '@/lumo/src/components/common/ImageContainerV2';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { sizeStep, useTheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { ListAccordian } from './Accordian';
import { lockerCard } from './shapes';
import { generateStyles } from './styles';

/** A panel of amounts, in groups that fold away. */
export const Locker = behindShape(lockerCard, LockerView);

function LockerView({ title, subTitle, data, stylesConfig }: WidgetProps<typeof lockerCard>) {
  const theme = useTheme();
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.panel, { marginTop: sizeStep(theme, stylesConfig?.marginTop, 0) }]}>
      <View style={styles.titleLine}>
        <ImageContainerV2 image={title?.image} stylesConfig={{ marginEnd: 1 }} />
        <Typography variant={title?.variant ?? 'subheading-bold'} role="heading" style={styles.centred}>
          <RenderHtml>{title?.text}</RenderHtml>
        </Typography>
      </View>
      <Typography variant={subTitle?.variant ?? 'tag-regular'} style={styles.centred}>
        <RenderHtml>{subTitle?.text}</RenderHtml>
      </Typography>
      <DividerSection config={{ divider: styles.panelDivider }} />
      <ListAccordian data={data} stylesConfig={{ marginTop: 2 }} />
    </View>
  );
}
