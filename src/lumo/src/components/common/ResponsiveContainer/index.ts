export * from './breakpoints';
export { type IResponsiveContainerProps, ResponsiveContainer as default } from './ResponsiveContainer';
