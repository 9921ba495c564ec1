export { BaseWidgetComponent as default, type IBaseWidgetComponentProps } from './BaseWidgetComponent';
export type { IWidgetFrameLayout, VerticalSpacing } from './BaseWidgetComponent.styles';
export type { IFrameFooterProps, IFrameHeaderProps } from './parts';
