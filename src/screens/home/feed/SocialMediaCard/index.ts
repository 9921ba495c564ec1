export { SocialMediaCard } from './SocialMediaCard';
