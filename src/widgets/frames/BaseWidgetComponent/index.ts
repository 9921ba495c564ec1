export { BaseWidgetComponent as default } from './BaseWidgetComponent';
export type { IWidgetFrameLayout } from './BaseWidgetComponent.styles';
export type { IFrameFooterProps, IFrameHeaderProps } from './parts';
