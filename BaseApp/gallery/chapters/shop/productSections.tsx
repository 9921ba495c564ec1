/*
 * Samples of the sections that make up a product page: ratings, explanations, proofs, a tracking
 * card, reels, a carousel and a preview sheet. Nearly all are plain components with hand-written
 * data, and their callbacks end in a toast that names what was pressed. Only the preview keeps
 * state, because it has to open, close and switch to its loading look. The chapter object at the
 * end lists them by title.
 */
import { useState } from 'react';

import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import StarRatingsRounded from '@/lumo/src/components/common/StarRatingsRounded';
import { ClinicalProofListing } from '@/screens/product-sections/explainers/ClinicalProofCard';
import { HowDoesItDoItCardList } from '@/screens/product-sections/explainers/HowDoesItDoItCard';
import { WhatDoesProductDoList } from '@/screens/product-sections/explainers/WhatDoesProductDo';
import WhoIsItFor from '@/screens/product-sections/explainers/WhoIsItFor';
import HTUnlockCard, { HTButton } from '@/screens/product-sections/HTUnlockCard';
import ImageContainer from '@/screens/product-sections/ImageContainer';
import ProductPreviewBottomSheet from '@/screens/product-sections/ProductPreviewBottomSheet';
import ReelsTestimonial from '@/screens/product-sections/reviews/ReelsTestimonial';
import { ProductCarousel } from '@/shared/product/ProductCarousel';

import { productImage } from '../../productImage';
import { Row } from '../../Row';
import type { IChapter } from '../../types';
import { PRODUCTS } from './products';

/**
 * Swaps the first 'logo' in the logo's address for the given path, so pictures without an image
 * name of their own can be reached, such as 'people/priya-menon'.
 */
const picture = (path: string) => imageUrl('logo').replace('logo', path);
/**
 * The default lets it be passed directly as a callback, as the clinical proofs do, even where no
 * message is handed over.
 */
const tell = (message = '') => toast('success', message);

/**
 * From full to none, with two fractions between. The rating is also the key, so the values must
 * differ from one another.
 */
const Stars = () => (
  <>
    {[5, 4.2, 3.5, 0].map((rating) => (
      <StarRatingsRounded key={rating} ratings={rating} starSize={20} />
    ))}
  </>
);

/**
 * The two cards differ on purpose: one has an overlay image and default sizes, the other a plain
 * background colour with a large picture and title. The first description contains bold markup.
 */
const Workings = () => (
  <HowDoesItDoItCardList
    data={[
      {
        id: 'rosemary',
        background: { overlayImage: picture('icons/leaf-faint') },
        topImage: { image: picture('icons/leaf') },
        title: { text: 'Rosemary' },
        description: { text: 'Wakes up <b>tired roots</b>.' },
      },
      {
        id: 'caffeine',
        background: { color: '#5B3A29' },
        topImage: { image: picture('icons/drop'), size: 'LARGE' },
        title: { text: 'Caffeine', fontSize: 'LARGE' },
        description: { text: 'Keeps them growing for longer.' },
      },
    ]}
  />
);

/**
 * The picture's name comes from the length of the duration text: 'Week 1' and 'Week 4' both have 6
 * characters and share 'people/6', while 'Month 3' has 7 and gets 'people/7'. The duration is also
 * the id, so it must be distinct.
 */
const Timeline = () => (
  <WhatDoesProductDoList
    data={['Week 1', 'Week 4', 'Month 3'].map((duration) => ({
      id: duration,
      duration,
      image: picture(`people/${duration.length}`),
      title: 'Less hair in the comb',
      text: 'Most see <b>a difference</b> by now.',
    }))}
  />
);

const Audiences = () => (
  <WhoIsItFor
    data={[
      { id: 'thin', label: 'Those whose hair is getting thin', image: picture('people/arjun-desai') },
      { id: 'mothers', label: 'New mothers', image: picture('people/priya-menon') },
    ]}
  />
);

/**
 * One proof brings a targetImage and the other a targetUrl, so both kinds of target are covered.
 */
const Proofs = () => (
  <ClinicalProofListing
    clinicalProofs={[
      {
        id: 'fall',
        title: '42% less',
        subtitle: 'Hair fall',
        image: picture('icons/test-line'),
        targetImage: productImage('nutrition/kit'),
      },
      {
        id: 'days',
        title: '90 days',
        subtitle: 'Tested for',
        image: picture('icons/leaf-line'),
        targetUrl: 'https://journal.example/90',
      },
    ]}
    actions={{ onClinicalProofClick: tell }}
  />
);

/**
 * The click handler ignores its first argument and shows the second, the code.
 */
const Unlock = () => (
  <HTUnlockCard
    data={{
      id: 'hair',
      code: 'HAIR',
      title: 'Make it a habit',
      textList: ['A reminder every morning', 'Coins for every week that you keep it up'],
      image: picture('friends'),
      label: 'Start tracking',
    }}
    actions={{ onHTClick: (_, code) => tell(code) }}
  />
);

/**
 * One sheet serves both buttons. The product data is passed in either case, and the loading flag
 * alone tells the two apart. The discount text is written by hand to fit the prices: 699 - 549 =
 * 150, about 21% of 699.
 */
function Preview() {
  // Undefined means closed. Either word opens the sheet, since only its presence is tested, and
  // 'skeleton' also turns on productLoading. Closing sets it back to undefined.
  const [shown, setShown] = useState<'product' | 'skeleton'>();
  return (
    <Row>
      <HTButton label="Preview" onClick={() => setShown('product')} />
      <HTButton label="While it loads" onClick={() => setShown('skeleton')} />
      <ProductPreviewBottomSheet
        showProductPreview={!!shown}
        productLoading={shown === 'skeleton'}
        productData={{
          name: 'Rosemary Hair Growth Serum',
          productFor: 'Thin hair',
          pricing: { actualPrice: 699, discountedPrice: 549, discountText: '21% OFF' },
          rating: { rating: 4.3, count: 9350 },
          concern: 'Hair fall',
        }}
        productDetailsSummary="Wakes up <b>tired roots</b> without weighing hair down."
        howToUseSummary="Spread a little over the dry scalp and massage it in."
        actions={{ onCloseProductPreview: () => setShown(undefined), onAllDetailsClick: ({ name }) => tell(name) }}
      />
    </Row>
  );
}

/**
 * Adding to the cart only shows the sku and a press on the card the name, so the two actions can
 * be told apart by their toast.
 */
const Carousel = () => (
  <ProductCarousel
    products={PRODUCTS}
    actions={{ onAddToCart: ({ sku }) => tell(sku), onProductCardClick: ({ name }) => tell(name) }}
  />
);

/**
 * Each id also forms the path of its picture, so it has to match a file name under 'people'.
 */
const Reels = () => (
  <ReelsTestimonial
    showPaginationDots
    commonIconConfig={{ playButton: picture('icons/play') }}
    data={['farah-khan', 'arjun-desai', 'priya-menon'].map((id) => ({ id, image: picture(`people/${id}`) }))}
    actions={{ onReelsThumbnailClick: () => tell('A reel') }}
  />
);

/** The others stand on the product pages of the stand-in back end. */
export const productSections: IChapter = {
  title: 'Product sections',
  samples: [
    { title: 'ProductPreviewBottomSheet with Description', Component: Preview },
    { title: 'StarRatingsRounded', Component: Stars },
    { title: 'HowDoesItDoItCardList', Component: Workings },
    { title: 'WhatDoesProductDoList', Component: Timeline },
    { title: 'WhoIsItFor', Component: Audiences },
    { title: 'ClinicalProofListing', Component: Proofs },
    { title: 'HTUnlockCard', Component: Unlock },
    { title: 'ImageContainer', Component: () => <ImageContainer image={picture('icons/gift')} /> },
    { title: 'ReelsTestimonial with dots', Component: Reels },
    { title: 'ProductCarousel', Component: Carousel },
  ],
};
