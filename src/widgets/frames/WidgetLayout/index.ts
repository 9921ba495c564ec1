export {
  HeaderWidget,
  type IHeaderWidgetProps,
  type IWidgetLayoutProps,
  WidgetLayout as default,
} from './WidgetLayout';
export { widgetHeader, widgetLayout } from './shape';
