export { type IWhoIsItForProps, WhoIsItFor as default } from './WhoIsItFor';
