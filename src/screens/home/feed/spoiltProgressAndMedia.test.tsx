/*
 * Draws the progress and media widgets from backend samples with spoilt props and expects no
 * errors. Each variant goes through a whole life in show: it is rendered, laid out and unmounted
 * before the next one starts, so the many renders don't pile up.
 */
import { render } from '@testing-library/react-native';
import { layOut } from '@testing/layOut';
import { spoil, WRONG } from '@testing/spoil';
import { isPlainObject } from 'es-toolkit';
import type { ComponentType } from 'react';

import { ConfirmAppointmentCardWrapper } from '@/shared/appointments/ConfirmAppointmentCardWrapper';
import { ProgressBar } from '@/shared/habits/ProgressBar';
import { ProductSummaryWrapper } from '@/shared/product/ProductSummary';
import { widgets as commonWidgets } from '@/widgets/common/widgets';
import type { IWidgetTable } from '@/widgets/widgetTable';

import { progressAndMedia } from '../../../../backend/data/home/progressAndMedia';
import { widgets as homeWidgets } from '../widgets';

/**
 * Later entries win: a home widget replaces a common one of the same type, and the three written
 * out here replace both. Each value is a function that returns the component, hence the extra call
 * in show.
 */
const widgets: IWidgetTable = {
  ...commonWidgets,
  ...homeWidgets,
  IMAGE_UPLOAD: () => ConfirmAppointmentCardWrapper,
  PRODUCT_BRIEF: () => ProductSummaryWrapper,
  PROGRESS_ROW: () => ProgressBar,
};
const NODES = progressAndMedia('RV', 'http://stand.in').map(({ type, data }) => [type, data.props] as const);
/** Each widget is drawn some hundred times. */
const TIME = 60_000;

async function show(type: string, props: object): Promise<void> {
  const Widget = widgets[type]!() as ComponentType<object>;
  const { unmount } = await render(<Widget {...props} />);
  // An error during layout or unmounting rejects show just as one in the first render does, and
  // the test collects it with the rest.
  await layOut();
  await unmount();
}

test.each(NODES)(
  '%s shows whatever a page sends',
  async (type, data) => {
    const refused: unknown[] = [];
    for (const props of WRONG.flatMap((wrong) => spoil(data, wrong).filter(isPlainObject))) {
      await show(type, props).catch((error) => refused.push(error));
    }
    expect(refused).toEqual([]);
  },
  TIME,
);
