export { default as ResponsiveGridContainer } from '../ResponsiveContainer';
export { ResponsiveGrid as default } from './ResponsiveGrid';
