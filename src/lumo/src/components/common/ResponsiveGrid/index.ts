export { default as ResponsiveGridContainer } from '../ResponsiveContainer';
export { ResponsiveGrid as default } from './ResponsiveGrid';
export { ResponsiveGridPage } from './ResponsiveGridPage';
export { glideToLayout } from './useGridLayout';
