export { type IRatingsProps, Ratings as default } from './Ratings';
