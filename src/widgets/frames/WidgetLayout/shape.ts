import { filledText, needed, number, record, text, textProps } from '@/core/shape';

/** Design sizes of a page. */
export const widgetMargin = record({ top: number, bottom: number });
export const widgetLayout = record({ margin: widgetMargin });

const headerText = record({ text: needed(filledText), variant: text, config: textProps });
export const widgetHeader = record({ title: headerText, subtitle: headerText, layout: widgetLayout });
