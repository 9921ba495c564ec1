import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppActions, useIsUnderWay } from '@/actions';
import type { IAppAction } from '@/core/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

import BaseWidgetComponent, {
  type IFrameFooterProps,
  type IFrameHeaderProps,
  type IWidgetFrameLayout,
} from '../../frames/BaseWidgetComponent';
import { iconHeightOf, type IIconRow, positive } from './iconHeightOf';

export interface ICardSliderProps {
  /** Names the widget in the error log. */
  id?: string;
  layout?: IWidgetFrameLayout | null;
  header?: IFrameHeaderProps['header'];
  footer?: IFrameFooterProps['footer'];
  widgetData?:
    | (IIconRow & {
        items?: readonly ({ icon?: string; actions?: readonly IAppAction[] } | null)[];
        /** Width by height of the row. Without it the icons decide. */
        containerAspectRatio?: number;
        cardsAlign?: 'center' | 'top' | 'bottom';
      })
    | null;
}

const ALIGNMENTS: Partial<Record<string, 'flex-start' | 'flex-end'>> = { top: 'flex-start', bottom: 'flex-end' };

/** Pictures to press, in a row that scrolls sideways. */
export function CardSlider({ id, layout, header, footer, widgetData }: ICardSliderProps) {
  const { DLS, DIMENSION } = useTheme();
  const { width } = DIMENSION.window;
  const items = recordsOf(widgetData?.items);
  if (!widgetData || items.length === 0) return null;

  const aspectRatio = positive(widgetData.iconAspectRatio, 1);
  const height = iconHeightOf(width, items.length, widgetData);
  // A frame that reaches the window's edges leaves it to its content to keep clear of them.
  const sides = { paddingHorizontal: layout?.type === 'FLUID' ? DLS.SIZE[2] : 0 };
  const rowRatio = positive(widgetData.containerAspectRatio, 0);
  return (
    <BaseWidgetComponent widgetId={id} layout={layout}>
      <View style={sides}>
        <BaseWidgetComponent.Header header={header} />
      </View>
      <View style={{ width: '100%', height: rowRatio ? width / rowRatio : undefined }}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{
            gap: DLS.SIZE[1],
            alignItems: ALIGNMENTS[textOf(widgetData.cardsAlign)] ?? 'center',
            ...sides,
          }}
        >
          {items.map(({ icon, actions }, position) => (
            <Picture key={position} name={`Picture ${position + 1}`} actions={actions}>
              <OptimizedImage source={{ uri: icon }} viewWidth="HALF" height={height} style={{ aspectRatio }} />
            </Picture>
          ))}
        </ScrollView>
      </View>
      <BaseWidgetComponent.Footer footer={footer} />
    </BaseWidgetComponent>
  );
}

interface IPictureProps {
  name: string;
  actions?: readonly IAppAction[];
  children: ReactNode;
}

function Picture({ name, actions, children }: IPictureProps) {
  const { handleAppActions } = useAppActions();
  const isBusy = useIsUnderWay(actions);
  return (
    <CustomPressable accessibilityLabel={name} aria-busy={isBusy} onPress={() => handleAppActions(actions)}>
      {children}
    </CustomPressable>
  );
}
