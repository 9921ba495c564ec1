export { routes } from './routes';
export { installTestBridge } from './testBridge';
