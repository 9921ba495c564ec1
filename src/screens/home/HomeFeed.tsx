import FeedAppShell from '@/lumo/src/components/common/FeedAppShell';

/** The customer's home page. */
export function HomeFeed() {
  return <FeedAppShell />;
}
