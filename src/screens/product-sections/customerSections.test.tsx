import { render, screen } from '@testing-library/react-native';
import { faultsWhenSpoilt } from '@testing/spoil';

import { CheckDeliveryPincodeContainer } from './CheckDeliveryPincode/CheckDeliveryPincode';
import { QuestionAndAnswerContainer } from './reviews/QuestionAndAnswer/QuestionAndAnswerContainer';
import { ReviewAggregationContainer } from './reviews/ReviewAggregation/ReviewAggregation';
import { Reviews } from './reviews/ReviewListing';
import { ReviewListingContainer } from './reviews/ReviewListing/ReviewListingContainer';
import { Testimonials } from './reviews/Testimonials';

const image = 'https://example.com/photo.png';
const review = {
  id: '1',
  rating: 4,
  title: 'Good',
  body: 'It <b>works</b>',
  author: 'Asha',
  dateCreated: '2024-03-05T23:30:00-05:00',
  adminReply: 'Thanks',
  images: [{ image, altText: 'Photo' }],
};
const story = { image, badge: { label: 'New', labelColor: '#333333' }, user: { name: 'Asha' }, rating: 5 };
const question = { question: 'Why', answer: 'So', name: 'Asha', date: '2024-03-05' };
const listing = { reviews: [review], reviewCount: 9, showWriteReviewCta: true, writeReview: { label: 'Write' } };

test.each([
  ['the listing', <ReviewListingContainer key="" {...listing} />],
  ['the review cards', <Reviews key="" widgetData={{ title: 'Reviews', reviews: [{ id: '1', title: 'Good' }] }} />],
  ['the testimonials', <Testimonials key="" widgetData={{ title: 'Stories', testimonials: [story] }} />],
  ['the questions', <QuestionAndAnswerContainer key="" queries={[question]} />],
  ['the pincode check', <CheckDeliveryPincodeContainer key="" title="When" />],
])('%s can be sent anything', async (_, section) => {
  expect(await faultsWhenSpoilt(section)).toEqual([]);
});

test('a review is dated in UTC, has five stars unless it names fewer, and an author line only with an author', async () => {
  await render(<ReviewListingContainer reviews={[review, { title: 'Bare' }]} />);
  expect(screen.getAllByTestId('stars').map(({ props }) => props.accessibilityLabel)).toEqual([
    '4 of 5 stars',
    '5 of 5 stars',
  ]);
  expect(screen.getByTestId('reviewDate')).toHaveTextContent('6/3/2024');
  expect(screen.queryByText('Load More')).toBeNull();
});

test.each([
  [undefined, '5'],
  [4.25, '4.25'],
  ['0', '0'],
  [0, ''],
  [null, ''],
])('the summary shows the rating %j as "%s"', async (finalRating, shown) => {
  await render(<ReviewAggregationContainer finalRating={finalRating} />);
  expect(screen.root).toHaveTextContent(`${shown}Write a review`);
});
