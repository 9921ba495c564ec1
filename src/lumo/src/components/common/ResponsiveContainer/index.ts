export * from './breakpoints';
export { ResponsiveContainer as default, sideMargin } from './ResponsiveContainer';
