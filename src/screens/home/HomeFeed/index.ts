export { HomeFeed } from './HomeFeed';
