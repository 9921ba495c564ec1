export * from './breakpoints';
export { ResponsiveContainer as default } from './ResponsiveContainer';
