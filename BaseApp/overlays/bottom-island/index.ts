export { BottomIslandContainer } from './BottomIslandContainer';
