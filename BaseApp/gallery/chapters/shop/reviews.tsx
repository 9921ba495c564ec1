import { useState } from 'react';
import { View } from 'react-native';

import { iconUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import DividerSection from '@/lumo/src/components/common/DividerSection';
import CheckDeliveryPincode from '@/screens/product-sections/CheckDeliveryPincode';
import QuestionAndAnswer from '@/screens/product-sections/reviews/QuestionAndAnswer';
import ReviewAggregation from '@/screens/product-sections/reviews/ReviewAggregation';
import ReviewCard from '@/screens/product-sections/reviews/ReviewCard';
import { Reviews } from '@/screens/product-sections/reviews/ReviewListing';
import { Testimonials } from '@/screens/product-sections/reviews/Testimonials';
import { DeliveryToast } from '@/shared/checkout/DeliveryToast';

import { productImage } from '../../productImage';
import type { IChapter } from '../../types';

const OIL = productImage('nutrition/onion-hair-oil');
const FACE = OIL.replace('products/nutrition/onion-hair-oil', 'people/kavita');

const Cards = () => (
  <>
    <ReviewCard
      image={OIL}
      rating={4.5}
      name="Onion Hair Oil"
      title="Worth the wait"
      description={'It took a month before I saw anything, and I had nearly given up. '.repeat(8)}
      author={{ avatar: FACE, name: 'Kavita', isVerified: true, subtext: 'Pune, 34' }}
    />
    <DividerSection />
    <ReviewCard title="Only a title" description="And a text." />
  </>
);

const REVIEW = {
  rating: 4,
  title: 'Give it time',
  body: 'It took <b>a month</b>, but I have ordered it again.',
  author: 'Rohan',
  dateCreated: '2025-11-15',
  adminReply: 'Thank you, Rohan!',
  images: [{ image: OIL, altText: 'Photo by Rohan' }],
};
const OneReview = () => <Reviews widgetData={{ title: 'A single review', reviews: [REVIEW] }} />;

const STORY = {
  image: FACE,
  badge: { label: 'After 10 weeks' },
  title: 'I feel like myself again',
  description: 'Last week I wore a bun to a wedding.',
  user: { name: 'Kavita', isVerified: true },
  rating: 5,
};
const OneStory = () => <Testimonials widgetData={{ title: 'A single story', testimonials: [STORY] }} />;

const Summary = () => (
  <ReviewAggregation
    finalRating={4.25}
    text="Based on 212 ratings"
    actions={{ onWriteAReview: ({ rating }) => toast('success', `${rating} stars`) }}
  />
);

const QUESTIONS = [
  { question: 'Does it stain', answer: '<b>No</b>, it washes out.', name: 'Lata', date: '2025-10-02' },
];

function Questions() {
  const [isQnaBSVisible, setIsQnaBSVisible] = useState(false);
  return (
    <QuestionAndAnswer
      dynamicState={{ configurableQuestions: QUESTIONS, isQnaBSVisible }}
      actions={{ setIsQnaBSVisible, onAskAQuestion: ({ question }) => toast('success', question) }}
    />
  );
}

function Pincode() {
  const [pincode, onPincodeSubmit] = useState('');
  const data = pincode ? [{ text: `We deliver to ${pincode}`, image: iconUrl('edit') }] : [];
  return <CheckDeliveryPincode dynamicState={{ pincodeStatus: { data } }} actions={{ onPincodeSubmit }} />;
}

const Strips = () => (
  <View style={{ height: 112 }}>
    <DeliveryToast subtext="Check Pincode" stickyPdpButtonHeight={80} />
    <DeliveryToast message="Delivery in 2 to 4 days" isCurrentPincodeChecked stickyPdpButtonHeight={40} />
    <DeliveryToast isOOS oosDeliveryToastText="Sold out, and back in about 12 days" stickyPdpButtonHeight={0} />
  </View>
);

export const reviews: IChapter = {
  title: 'Reviews and questions',
  samples: [
    { title: 'ReviewCard, DividerSection', Component: Cards },
    { title: 'Reviews, PhotoPreview', Component: OneReview },
    { title: 'Testimonials', Component: OneStory },
    { title: 'ReviewAggregation, WriteAReview', Component: Summary },
    { title: 'QuestionAndAnswer', Component: Questions },
    { title: 'CheckDeliveryPincode', Component: Pincode },
    { title: 'DeliveryToast', Component: Strips },
  ],
};
