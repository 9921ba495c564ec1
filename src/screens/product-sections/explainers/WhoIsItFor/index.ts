export { WhoIsItFor as default } from './WhoIsItFor';
