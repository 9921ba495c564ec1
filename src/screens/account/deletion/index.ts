export { DeleteAccoutModal } from './DeleteAccoutModal';
