export { default as ResponsiveGridContainer } from '../ResponsiveContainer';
export { type IResponsiveGridProps, ResponsiveGrid as default } from './ResponsiveGrid';
