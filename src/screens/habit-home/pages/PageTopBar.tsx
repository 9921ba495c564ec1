import { getCurrentBrand } from '@/config/brand';
import Header from '@/navigation/header';

/** For a page whose title comes with its record, so that no stack can draw the bar. */
export function PageTopBar({ title, handleGoBack }: { title?: string; handleGoBack: () => void }) {
  return <Header brand={getCurrentBrand()} title={title} haveBackIcon onBackPress={handleGoBack} />;
}
